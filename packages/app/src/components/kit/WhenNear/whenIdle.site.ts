/** Does nothing: most customers leave a storefront page before its end, so its blocks wait until they are near. */
export const whenIdle = (_callback: () => void) => () => {};
