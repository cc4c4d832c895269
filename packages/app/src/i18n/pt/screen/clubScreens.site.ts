/** The storefront has none of them. */
export const clubScreens = {};
