const isSlug = (text: string) => /^[\da-z][\w-]*$/i.test(text);

/** Any site will do: only the path on it counts. */
const site = 'http://shop.invalid';

/**
 * A page of a store. Whatever sends a browser to a store's address comes by here, and a page's name can come from
 * anybody's link: it is read as the browser will read it, without its tabs and line breaks, and with every ".." gone
 * back. What then lies outside the store leads to the store's home.
 */
export function storePath(slug: string | null | undefined, page = '') {
  if (!slug || !isSlug(slug)) return '/'; // "//evil.example" would be another site
  const home = `/${slug}`;
  const { origin, pathname, search, hash } = new URL(home + page, site);
  const isInside = origin === site && (pathname === home || pathname.startsWith(`${home}/`));
  return isInside ? pathname + search + hash : home;
}

/** The same page at another store, and its home where the location is no store's page. */
export function samePageAt(slug: string | null | undefined, location: string, current?: string) {
  const [, first, rest] = /^\/([^/?#]*)(.*)$/.exec(location) ?? [];
  return storePath(slug, current && first === current ? rest : '');
}
