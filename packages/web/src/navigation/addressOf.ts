import type { RouteName } from '~/navigation/routeNames';
import { registerPage } from '../auth/accountPaths';
import { privatePages } from './privatePages';
import { storePath } from './storePaths';

type Params = Partial<Record<string, unknown>>;

/** Names stand in addresses for people and search engines; the record is that of the id at the end. */
const withId = ({ id, slug }: Params) => encodeURIComponent(slug ? `${slug}-${id}` : `${id}`);
export const idOf = (name: string) => name.slice(name.lastIndexOf('-') + 1);

/** The pages by the app's routes, below the store's own path. */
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
  // the first is the route's own
  pages[route] ??= ({ id, ...params }) =>
    hasId
      ? path.replace('[id]', encodeURIComponent(String(id))) + queryOf(params)
      : path + queryOf({ id, ...params });
}

/** A department has a page of its own, under its name; so has a page of chosen products. */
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

/** Where a route of the app stands in a store's shop; nothing for one that has no page. */
export function addressOf(slug: string, route: RouteName, params: object = {}): string | undefined {
  const path = pages[route]?.(params as Params);
  return path === undefined ? undefined : storePath(slug, path);
}
