import type { MenuEntry } from './menu';

interface ClubBanner {
  /** One of the wide banners; any other name is that of a picture which can't be had. */
  picture: string;
  /** A route of the app, or an address outside. */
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

/** What banners can be beside that, all of it at one unit. */
const unusual: ClubBanner[] = [
  { picture: 'limpeza' },
  { picture: 'churrasco', link: 'bingo' },
  { picture: 'cadastro', link: 'ConfigUserData' },
  { picture: 'parceira', link: '/pages/loja-parceira', isOutside: true, partner: 'VIP_COMMERCE' },
  { picture: 'quebrado', link: 'raffle' },
];

/** A unit chooses its own banners. */
export const clubBanners = (unit: number): ClubBanner[] =>
  unit === 2 ? unusual : unit % 2 ? everyday : everyday.slice(1, 4);

const networks = ['facebook', 'instagram', 'whatsapp', 'youtube', 'linkedin', 'twitter', 'tiktok'];

/** On which networks a unit has a page: the first on three, the second on two, a few on none, and one on all. */
export const networksOf = (unit: number): string[] =>
  ({ 1: networks.slice(0, 3), 2: ['instagram', 'whatsapp'], 3: networks, 4: [] })[unit] ??
  networks.slice(0, 3);
