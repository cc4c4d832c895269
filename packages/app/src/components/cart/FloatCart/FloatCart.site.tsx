/** The storefront's header holds the cart. */
export const FloatCart = () => null;
