import { useCallback } from 'react';
import { useNavigator } from '~/navigation/useNavigator';
import { openAddress } from '~/platform/openAddress';
import { actionTarget } from './actionTarget';
import type { useActionLink as OfApp } from './useActionLink';

/** A department's page has its name in its address: the store's departments needn't be asked for. */
export const useActionLink: typeof OfApp = () => {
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
