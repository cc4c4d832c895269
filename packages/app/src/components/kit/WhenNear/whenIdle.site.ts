/** A page of the storefront is mostly left before its end is seen: what is below comes when it is near. */
export const whenIdle = (_callback: () => void) => () => {};
