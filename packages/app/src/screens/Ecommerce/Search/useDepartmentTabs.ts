import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { pageDepartment } from '~/contexts/actionLink/actionTarget';
import {
  useDepartmentsWithSubdepartmentsQuery,
  type StoreDepartment,
} from '~/graphql/catalogue/departmentsWithSubdepartments';

const none: StoreDepartment[] = [];

/** The tabs of a search that was opened for a department. A word is searched in the whole shop, without tabs. */
export function useDepartmentTabs(
  routeDepartmentId: string | undefined,
  departmentId: string | undefined,
  hasTerm: boolean,
) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  const hasTabs = Boolean(routeDepartmentId) && routeDepartmentId !== pageDepartment && !hasTerm;
  const { data, loading } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: storeId ?? '' },
    skip: !hasTabs,
    fetchPolicy: 'cache-and-network', // the home has usually loaded them
    onError: ({ message }) => showSnackbar(message, 'danger'),
  });

  // a skipped query keeps its last answer
  const categories = (hasTabs && data?.store?.departments) || none;
  const category = categories.find(
    ({ id, children }) => id === departmentId || children?.some((child) => child.id === departmentId),
  );
  const subdepartment = category?.children?.find(({ id }) => id === departmentId);
  return {
    hasTabs,
    areTabsLoading: loading && !data,
    categories,
    categoryId: category?.id,
    subdepartmentId: subdepartment?.id,
    selectedCategory: (subdepartment ?? category)?.name,
  };
}
