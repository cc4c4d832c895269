import type * as app from './callerHeaders';

/** The gateway recognises the storefront by the page's origin, which the browser sends by itself. */
export const callerHeaders: typeof app.callerHeaders = () => ({});
