import { useCallback, useEffect } from 'react';
import { client } from '~/client/client';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { useNavigator } from '~/navigation/useNavigator';
import { openAddress } from '~/platform/openAddress';
import { shareRequest } from '../selection/shareRequest';
import { actionTarget, openable, type ActionLink } from './actionTarget';

const departmentsOf = (storeId: string) =>
  ({ query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, variables: { storeId } }) as const;

/** Each carousel on a page calls `useActionLink`, but the departments are requested only once. */
const loadDepartments = shareRequest(async (storeId) =>
  Boolean(await client.query({ ...departmentsOf(storeId), fetchPolicy: 'cache-first' })),
);

/** Returns a function that opens the action of a banner, a carousel or a message, or does nothing if it can't. */
export function useActionLink() {
  const { navigate } = useNavigator();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  useEffect(() => {
    if (storeId) void loadDepartments(storeId);
  }, [storeId]);

  return useCallback(
    (given: ActionLink | null | undefined) => {
      const action = openable(given);
      // read at the press and not before, so that the page isn't redrawn when the departments arrive
      const cached = storeId ? client.readQuery(departmentsOf(storeId)) : null;
      const target = action && actionTarget(action, cached?.store?.departments ?? []);
      if (!target) return;
      if ('address' in target) void openAddress(target.address);
      else navigate(target.route, target.params);
    },
    [navigate, storeId],
  );
}
