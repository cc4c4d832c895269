import { useCallback } from 'react';
import { useNavigator } from '~/navigation/useNavigator';
import { openAddress } from '~/platform/openAddress';
import { actionTarget } from './actionTarget';
import type * as app from './useActionLink';

/** A department's page is found by the name in its address, so the store's departments needn't be loaded here. */
export const useActionLink: typeof app.useActionLink = () => {
  const { navigate } = useNavigator();
  return useCallback(
    (action) => {
      const target = action && actionTarget(action);
      if (!target) return;
      if ('address' in target) void openAddress(target.address);
      else navigate(target.route, { ...target.params, slug: action.slug });
    },
    [navigate],
  );
};
