import type { LinkProps } from '~/navigation/useLink';
import type { ActionLink } from './actionTarget';

/** The address of what an action opens, for what is pressed to open it. Only the storefront has addresses. */
export const useActionAddress = () => (_action?: ActionLink | null) => nothing;

const nothing: LinkProps = {};
