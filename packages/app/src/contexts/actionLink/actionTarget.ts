import type { ProductSortByType } from '~/graphql/enums';
import type { RouteName } from '~/navigation/routeNames';

/** What a press on a banner, a carousel or a message opens. `__typename` decides which of the fields are set. */
export interface ActionLink {
  /** May be a kind that this version of the app doesn't know. */
  __typename?: string;
  search?: string | null;
  brandIds?: readonly string[] | null;
  sortBy?: ProductSortByType | null;
  minimumPrice?: number | null;
  maximumPrice?: number | null;
  departmentId?: string | null;
  slug?: string | null;
  productId?: string | null;
  comboId?: string | null;
  orderId?: string | null;
  to?: string | null;
}

/** A department of the chosen store, with its sub-departments. */
interface Department {
  id: string;
  children?: readonly { id: string }[] | null;
}

type ActionTarget = { route: RouteName; params: object } | { address: string };

/** The department id that marks a page of chosen products. */
export const pageDepartment = '77777';

/** Returns the route or the address that an action opens. Null if its kind is unknown or its id is missing. */
export function actionTarget(
  action: ActionLink,
  departments: readonly Department[] = [],
): ActionTarget | null {
  const routeWithId = (route: RouteName, id: string | null | undefined) =>
    id ? { route, params: { id } } : null;

  switch (action.__typename) {
    case 'ActionSearch':
      return { route: 'search', params: searchParams(action) };
    case 'ActionViewDepartment':
      return { route: 'search', params: departmentParams(action, departments) };
    case 'ActionViewProduct':
      return routeWithId('product_details', action.productId);
    case 'ActionViewCombo':
      return routeWithId('combo', action.comboId);
    case 'ActionViewOrder':
      return routeWithId('order_details', action.orderId);
    case 'ActionExternalLink':
      return action.to ? { address: action.to } : null;
    default:
      return null;
  }
}

/** Returns the action, or null if it opens nothing: a button for it would do nothing when pressed. */
export function openable(action: ActionLink | null | undefined): ActionLink | null {
  if (!action || actionTarget(action)) return action ?? null;
  if (__DEV__) console.warn(`Nothing opens for the action "${action.__typename}"`);
  return null;
}

/** A price range counts only with both limits. */
const filters = ({ minimumPrice, maximumPrice, sortBy }: ActionLink) => ({
  ...(minimumPrice && maximumPrice && { minimumPrice, maximumPrice }),
  ...(sortBy && { sortBy }),
});

const searchParams = ({ search, brandIds, ...action }: ActionLink) => ({
  q: search ?? undefined,
  ...(brandIds?.length && { brandIds: brandIds.filter(Boolean) }),
  ...filters(action),
});

function departmentParams(
  { search, brandIds, slug, ...action }: ActionLink,
  departments: readonly Department[],
) {
  const id = action.departmentId;
  const isTop = departments.some((department) => department.id === id);
  const parent = isTop
    ? undefined
    : departments.find(({ children }) => children?.some((child) => child.id === id));
  return {
    ...(parent ? { departmentId: parent.id, subdepartmentId: id } : { departmentId: id }),
    ...(id === pageDepartment && { slugPage: slug }),
    ...(brandIds?.length && { brandIds: brandIds.join(',') }),
    ...filters(action),
    ...(search && { q: search }),
  };
}
