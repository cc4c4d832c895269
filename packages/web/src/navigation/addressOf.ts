import type { RouteName } from '~/navigation/routeNames';
import { registerPage } from '../auth/accountPaths';
import { privatePages } from './privatePages';
import { storePath } from './storePaths';

type Params = Partial<Record<string, unknown>>;

/** An address names its product or combo for people and search engines. Only the id at its end is read. */
const withId = ({ id, slug }: Params) => encodeURIComponent(slug ? `${slug}-${id}` : `${id}`);
export const idOf = (name: string) => name.slice(name.lastIndexOf('-') + 1);

/** The path of each route's page, below the store's own path. */
const pages: Partial<Record<RouteName, (params: Params) => string>> = {
  home: () => '',
  tab_menu: () => '',
  department: () => '/categorias',
  search: searchPath,
  product_details: (params) => `/produto/${withId(params)}`,
  combo: (params) => `/combo/${withId(params)}`,
  register: ({ username }) => registerPage(String(username)),
};
for (const [path, { route }] of Object.entries(privatePages)) {
  const hasId = path.includes('[id]');
  // where several pages show one route, the first is its address
  pages[route] ??= ({ id, ...params }) =>
    hasId
      ? path.replace('[id]', encodeURIComponent(String(id))) + queryOf(params)
      : path + queryOf({ id, ...params });
}

/** A department and a list of hand-picked products have pages under their own names. */
function searchPath({ slug, ...params }: Params) {
  if (typeof slug !== 'string' || !params.departmentId) return `/busca${queryOf(params)}`;
  const { departmentId: _, subdepartmentId: __, slugPage: ___, ...filters } = params;
  return `/${encodeURIComponent(slug)}${queryOf(filters)}`;
}

function queryOf(params: Params) {
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null);
  const query = new URLSearchParams(given.map(([name, value]) => [name, String(value)]));
  return query.size ? `?${query}` : '';
}

/** The address of a route in a store's shop; undefined for a route that has no page in the storefront. */
export function addressOf(slug: string, route: RouteName, params: object = {}): string | undefined {
  const path = pages[route]?.(params as Params);
  return path === undefined ? undefined : storePath(slug, path);
}
