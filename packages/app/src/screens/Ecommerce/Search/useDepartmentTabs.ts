import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { pageDepartment } from '~/contexts/actionLink/actionTarget';
import {
  useDepartmentsWithSubdepartmentsQuery,
  type StoreDepartment,
} from '~/graphql/catalogue/departmentsWithSubdepartments';

const none: StoreDepartment[] = [];

/** The tabs of a search that was opened on a department. A word searches the whole shop, and has none. */
export function useDepartmentTabs(
  openedOn: string | undefined,
  departmentId: string | undefined,
  hasTerm: boolean,
) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { showSnackbar } = useSnackBar();
  const hasTabs = Boolean(openedOn) && openedOn !== pageDepartment && !hasTerm;
  const { data, loading } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: storeId ?? '' },
    skip: !hasTabs,
    fetchPolicy: 'cache-and-network', // mostly the home has asked for them
    onError: ({ message }) => showSnackbar(message, 'danger'),
  });

  // a skipped query keeps its last answer
  const categories = (hasTabs && data?.store?.departments) || none;
  const category = categories.find(
    ({ id, children }) => id === departmentId || children?.some((part) => part.id === departmentId),
  );
  const part = category?.children?.find(({ id }) => id === departmentId);
  return {
    hasTabs,
    areTabsLoading: loading && !data,
    categories,
    categoryId: category?.id,
    partId: part?.id,
    selectedCategory: (part ?? category)?.name,
  };
}
