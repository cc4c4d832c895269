/** Whether this is the app or the storefront. The retailer's configuration has separate settings for the two. */
export const channel: 'app' | 'web' = 'app';
