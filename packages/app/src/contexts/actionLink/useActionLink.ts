import { useCallback, useEffect } from 'react';
import { client } from '~/client/client';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { useNavigator } from '~/navigation/useNavigator';
import { openAddress } from '~/platform/openAddress';
import { shareQuestion } from '../selection/shareQuestion';
import { actionTarget, type ActionLink } from './actionTarget';

const departmentsOf = (storeId: string) =>
  ({ query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, variables: { storeId } }) as const;

/** Every strip of products on a page can open something, and each would ask for itself. */
const loadDepartments = shareQuestion(async (storeId) =>
  Boolean(await client.query({ ...departmentsOf(storeId), fetchPolicy: 'cache-first' })),
);

/** Opens what the server put behind a banner, a carousel or a message. What can't be opened does nothing. */
export function useActionLink() {
  const { navigate } = useNavigator();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  useEffect(() => {
    if (storeId) void loadDepartments(storeId);
  }, [storeId]);

  return useCallback(
    (action: ActionLink | null | undefined) => {
      if (!action) return;
      // read only now: the departments' arrival must not draw a page anew
      const held = storeId ? client.readQuery(departmentsOf(storeId)) : null;
      const target = actionTarget(action, held?.store?.departments ?? []);
      if (!target) console.warn(`Nothing opens for the action "${action.__typename}"`);
      else if ('address' in target) void openAddress(target.address);
      else navigate(target.route, target.params);
    },
    [navigate, storeId],
  );
}
