/** The storefront's pages scroll as a whole. */
export const scrollerOf = (_node: HTMLElement): HTMLElement | null => null;
