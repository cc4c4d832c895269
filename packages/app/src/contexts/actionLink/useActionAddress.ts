import type { LinkProps } from '~/navigation/useLink';
import type { ActionLink } from './actionTarget';

/** Returns the props that turn an action's button into a link. Only the storefront's pages have web addresses. */
export const useActionAddress = () => (_action?: ActionLink | null) => nothing;

const nothing: LinkProps = {};
