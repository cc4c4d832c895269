/** In the storefront the whole page scrolls. */
export const scrollerOf = (_node: HTMLElement): HTMLElement | null => null;
