import type { LinearContainer as OfApp } from './LinearContainer';

/** The storefront's header is white at its foot, so no colour has to fade into the page. */
export const LinearContainer: typeof OfApp = ({ children }) => <>{children}</>;
