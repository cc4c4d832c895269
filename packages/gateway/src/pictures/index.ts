import { retailers, type Brand } from '../data/retailers';
import { drawBadge, drawFlagTile, drawLogo } from './brand';
import { readEmoji } from './emoji';

const brands = new Map<string, Brand>(
  retailers.flatMap((retailer) => [retailer, ...retailer.flags]).map((brand) => [brand.id, brand]),
);

const drawings: Record<string, (brand: Brand) => string> = {
  logo: drawLogo,
  badge: drawBadge,
  flag: drawFlagTile,
};

const drawn = new Map<string, string>();

export const picturePath = (brand: Brand, name: string) => `/pictures/${brand.id}/${name}.svg`;

/** A picture by its path behind "/pictures/": an emoji's file, or a drawing in a brand's colours. */
export function readPicture(path: string): { type: string; body: string | Buffer } | null {
  const [folder, file = ''] = path.split('/');
  const name = file.replace(/\.\w+$/, '');
  if (folder === 'emoji') {
    const body = readEmoji(name);
    return body && { type: 'image/webp', body };
  }
  const brand = brands.get(folder);
  const draw = drawings[name];
  if (!brand || !draw) return null;
  const body = drawn.get(path) ?? draw(brand);
  drawn.set(path, body);
  return { type: 'image/svg+xml', body };
}
