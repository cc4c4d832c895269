/** The storefront shows the cart in its header instead. */
export const FloatCart = () => null;
