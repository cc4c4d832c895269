import type { ProductSortByType } from '~/graphql/enums';
import type { RouteName } from '~/navigation/routeNames';

/** What the server put behind a banner, a carousel or a message; the kind says which fields it has. */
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

/** The department that stands for a page of chosen products. */
export const pageDepartment = '77777';

/** What an action opens; null for one of an unknown kind, or without the record that it is about. */
export function actionTarget(
  action: ActionLink,
  departments: readonly Department[] = [],
): ActionTarget | null {
  const recordOf = (route: RouteName, id: string | null | undefined) =>
    id ? { route, params: { id } } : null;

  switch (action.__typename) {
    case 'ActionSearch':
      return { route: 'search', params: searchParams(action) };
    case 'ActionViewDepartment':
      return { route: 'search', params: departmentParams(action, departments) };
    case 'ActionViewProduct':
      return recordOf('product_details', action.productId);
    case 'ActionViewCombo':
      return recordOf('combo', action.comboId);
    case 'ActionViewOrder':
      return recordOf('order_details', action.orderId);
    case 'ActionExternalLink':
      return action.to ? { address: action.to } : null;
    default:
      return null;
  }
}

/** A price range has both ends. */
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
