import type { LinearContainer as OfApp } from './LinearContainer';

/** The storefront's header ends white: nothing fades into the page. */
export const LinearContainer: typeof OfApp = ({ children }) => <>{children}</>;
