import type { MenuEntry } from './menu';

interface ClubBanner {
  /** The name of a wide banner. Any other name leads to a missing picture. */
  picture: string;
  /** A route of the app, or an outside address. */
  link?: string;
  isOutside?: boolean;
  partner?: MenuEntry['partner'];
}

const everyday: ClubBanner[] = [
  { picture: 'cashback', link: 'cashback' },
  { picture: 'encarte', link: 'FlyersScreen' },
  { picture: 'sorteio', link: 'raffle' },
  { picture: 'feira', link: 'club_offers_activated' },
  { picture: 'cafe', link: '/pages/receitas', isOutside: true },
];

/**
 * Special cases, all at one unit: banners without a link, with an unknown route, with a former route name, with a
 * partner, and with a missing picture.
 */
const unusual: ClubBanner[] = [
  { picture: 'limpeza' },
  { picture: 'churrasco', link: 'bingo' },
  { picture: 'cadastro', link: 'ConfigUserData' },
  { picture: 'parceira', link: '/pages/loja-parceira', isOutside: true, partner: 'VIP_COMMERCE' },
  { picture: 'quebrado', link: 'raffle' },
];

/** Each unit has its own choice of banners. */
export function clubBanners(unit: number): ClubBanner[] {
  if (unit === 2) return unusual;
  return unit % 2 ? everyday : everyday.slice(1, 4);
}

const networks = ['facebook', 'instagram', 'whatsapp', 'youtube', 'linkedin', 'twitter', 'tiktok'];

/** The social networks of a unit. Most units have three; units 2 to 4 have two, all and none. */
export const networksOf = (unit: number): string[] =>
  ({ 1: networks.slice(0, 3), 2: ['instagram', 'whatsapp'], 3: networks, 4: [] })[unit] ??
  networks.slice(0, 3);
