/*
 * Gives an action's button the link of its storefront page, with the slug added to the route's
 * parameters. Actions without a target or with an external address get empty props.
 */
import { useContext } from 'react';
import { linkTo, SiteAddresses } from '~/navigation/useLink.site';
import { actionTarget } from './actionTarget';
import type * as app from './useActionAddress';

export const useActionAddress: typeof app.useActionAddress = () => {
  const addressOf = useContext(SiteAddresses);
  return (action) => {
    const target = action && actionTarget(action);
    if (!target || 'address' in target) return {};
    return linkTo(addressOf(target.route, { ...target.params, slug: action.slug }));
  };
};
