/** The storefront has no club screens. */
export const clubScreens = {};
