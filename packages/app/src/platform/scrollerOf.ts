/**
 * The element in which a node scrolls up and down. An IntersectionObserver needs it as its root: the app clips each
 * screen to the window, so a margin around the window would find nothing.
 */
export function scrollerOf(node: HTMLElement): HTMLElement | null {
  const parent = node.parentElement;
  if (!parent || /auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  return scrollerOf(parent);
}
