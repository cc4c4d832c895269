const isSlug = (text: string) => /^[\da-z][\w-]*$/i.test(text);

/** A made-up site to read paths with. */
const site = 'http://shop.invalid';

/** The web framework opens no address whose "%" is followed by nonsense: a customer would stay where they are. */
function canBeOpened(path: string) {
  try {
    decodeURIComponent(path);
    return true;
  } catch {
    return false;
  }
}

/**
 * The address of a store's page. Every redirect to a store has to use this function, because `page` can come from
 * anybody's link. `URL` reads it as the browser will: it drops tabs and line breaks, and resolves "..". A page outside
 * the store, or one that can't be opened, becomes the store's home.
 */
export function storePath(slug: string | null | undefined, page = '') {
  if (!slug || !isSlug(slug)) return '/'; // "//evil.example" would be another site
  const home = `/${slug}`;
  const { origin, pathname, search, hash } = new URL(home + page, site);
  const isInside = origin === site && (pathname === home || pathname.startsWith(`${home}/`));
  return isInside && canBeOpened(pathname) ? pathname + search + hash : home;
}

/** The address of the same page in another store, or that store's home if the location isn't a page of the current one. */
export function samePageAt(slug: string | null | undefined, location: string, current?: string) {
  const [, first, rest] = /^\/([^/?#]*)(.*)$/.exec(location) ?? [];
  return storePath(slug, current && first === current ? rest : '');
}
