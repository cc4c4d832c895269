import { useCallback } from 'react';
import { useDepartmentsWithSubdepartmentsQuery } from '../../graphql/catalogue/departmentsWithSubdepartments';
import { useNavigator } from '../../hooks/useNavigator';
import { openAddress } from '../../platform/openAddress';
import { useSelectedStore } from '../selection/selection';
import { actionTarget, type ActionLink } from './actionTarget';

/** Opens what the server put behind a banner, a carousel or a message. What can't be opened does nothing. */
export function useActionLink() {
  const { navigate } = useNavigator();
  const [store] = useSelectedStore();
  const { data } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId: store?.id ?? '' },
    fetchPolicy: 'cache-first',
    skip: !store,
  });
  const departments = data?.store?.departments;

  return useCallback(
    (action: ActionLink | null | undefined) => {
      if (!action) return;
      const target = actionTarget(action, departments ?? []);
      if (!target) console.warn(`Nothing opens for the action "${action.__typename}"`);
      else if ('address' in target) void openAddress(target.address);
      else navigate(target.route, target.params);
    },
    [navigate, departments],
  );
}
