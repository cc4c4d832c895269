import type * as app from './LinearContainer';

/** The storefront's header is white at its foot, so no colour has to fade into the page. */
export const LinearContainer: typeof app.LinearContainer = ({ children }) => <>{children}</>;
