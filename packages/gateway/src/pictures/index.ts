/*
 * Turns the path of a picture into its body and content type. readPicture splits the path into a
 * folder and a file name. The folders "emoji" and "cards" have their own sources, and other
 * folders are taken as a brand's id, for which draw chooses a drawing function by the picture's
 * name. Finished drawings stay in memory by path, so a repeated request doesn't draw again.
 */
import { cardPicture, isCardBrand, type CardBrand } from '~/resources/cardPictures';
import { comboPictures, tallBanners, wideBanners } from '../data/banners';
import { retailers, type Brand } from '../data/retailers';
import { drawCombo, drawDepartment, drawTallBanner, drawWideBanner } from './banners';
import { drawBadge, drawFlagTile, drawLogo } from './brand';
import { readEmoji } from './emoji';
import { drawFlyerPage } from './flyer';
import { drawPrize } from './prizes';
import { drawTutorial } from './tutorial';

/**
 * Retailers and their flags share one map. If two had the same id, the later one would win.
 */
const brands = new Map<string, Brand>(
  retailers.flatMap((retailer) => [retailer, ...retailer.flags]).map((brand) => [brand.id, brand]),
);

function draw(brand: Brand, name: string): string | null {
  if (name === 'logo') return drawLogo(brand);
  if (name === 'badge') return drawBadge(brand);
  if (name === 'flag') return drawFlagTile(brand);
  if (Object.hasOwn(comboPictures, name)) return drawCombo(name);
  // Splits at the first hyphen only, so the key may contain more: "prize-verao-1" gives "prize"
  // and "verao-1".
  const [kind, key] = name.split(/-(.*)/s);
  if (kind === 'department') return drawDepartment(key);
  if (kind === 'tutorial') return drawTutorial(key, brand);
  if (kind === 'prize') return drawPrize(key);
  if (kind === 'flyer') return drawFlyerPage(key, brand);
  // A key in both banner lists gives the wide banner.
  if (kind === 'banner' && Object.hasOwn(wideBanners, key)) return drawWideBanner(key, brand);
  if (kind === 'banner' && Object.hasOwn(tallBanners, key)) return drawTallBanner(key, brand);
  return null;
}

const drawn = new Map<string, string>();

export const picturePath = (brand: Brand, name: string) => `/pictures/${brand.id}/${name}.svg`;

export const cardPicturePath = (brand: CardBrand) => `/pictures/cards/${brand}.svg`;

/** Finds a picture by its path after "/pictures/": an emoji, a payment card, or a drawing in a brand's colours. */
export function readPicture(path: string): { type: string; body: string | Buffer } | null {
  const [folder, file = ''] = path.split('/');
  const name = file.replace(/\.\w+$/, '');
  if (folder === 'emoji') {
    const body = readEmoji(name);
    return body && { type: 'image/webp', body };
  }
  if (folder === 'cards')
    return isCardBrand(name) ? { type: 'image/svg+xml', body: cardPicture(name) } : null;
  const brand = brands.get(folder);
  const body = drawn.get(path) ?? (brand ? draw(brand, name) : null);
  if (!body) return null;
  // Reached only with a body, so unknown names don't fill the map.
  drawn.set(path, body);
  return { type: 'image/svg+xml', body };
}
