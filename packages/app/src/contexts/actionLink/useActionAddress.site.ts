import { useContext } from 'react';
import { linkTo, SiteAddresses } from '~/navigation/useLink.site';
import { actionTarget } from './actionTarget';
import type { useActionAddress as OfApp } from './useActionAddress';

export const useActionAddress: typeof OfApp = () => {
  const addressOf = useContext(SiteAddresses);
  return (action) => {
    const target = action && actionTarget(action);
    if (!target || 'address' in target) return {};
    return linkTo(addressOf(target.route, { ...target.params, slug: action.slug }));
  };
};
