const isSlug = (text: string) => /^[\da-z][\w-]*$/i.test(text);

/**
 * A page of a store. Whatever sends a browser to a store's address comes by here: what is no slug, from a cookie or an
 * address say, never makes a path, since "//evil.example" leads to another site.
 */
export const storePath = (slug: string | null | undefined, page = '') =>
  slug && isSlug(slug) ? `/${slug}${page}` : '/';

/** The same page at another store, and its home where the location is no store's page. */
export function samePageAt(slug: string | null | undefined, location: string, current?: string) {
  const [, first, rest] = /^\/([^/?#]*)(.*)$/.exec(location) ?? [];
  return storePath(slug, current && first === current ? rest : '');
}
