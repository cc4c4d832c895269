/**
 * The element that scrolls a node up and down. What is near must be told by its edges: the app cuts its screens off at
 * the window's, however far a browser looks past them.
 */
export function scrollerOf(node: HTMLElement): HTMLElement | null {
  const parent = node.parentElement;
  if (!parent || /auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  return scrollerOf(parent);
}
