import type { RouteName } from '~/navigation/routeNames';

type Params = Partial<Record<string, unknown>>;

/** The pages by the app's routes, below the store's own path. */
const pages: Partial<Record<RouteName, (params: Params) => string>> = {
  home: () => '',
  tab_menu: () => '',
  department: () => '/categorias',
  search: (params) => `/busca${queryOf(params)}`,
  product_details: ({ id, slug }) => `/produto/${encodeURIComponent(slug ? `${slug}-${id}` : `${id}`)}`,
  combo: ({ id, slug }) => `/combo/${encodeURIComponent(slug ? `${slug}-${id}` : `${id}`)}`,
  cart: () => '/checkout/carrinho',
};

function queryOf(params: Params) {
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null);
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]));
  return query.size ? `?${query}` : '';
}

/** Where a route of the app stands in a store's shop; nothing for one that has no page. */
export function addressOf(slug: string, route: RouteName, params: object = {}): string | undefined {
  const path = pages[route]?.(params as Params);
  return path === undefined ? undefined : `/${slug}${path}`;
}
