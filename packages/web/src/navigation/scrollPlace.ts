import Router from 'next/router';
import { tabStorage } from '~/platform/tabStorage';
import { isNumber, isObject, readJson } from '~/utils/readJson';

/** Under this key the framework notes how far the current entry of the history was scrolled when the customer left it. */
const placeKey = () => `__next_scroll_${history.state?.key}`;

/** What customers do when they go on by themselves. */
const actions = ['wheel', 'touchstart', 'pointerdown', 'keydown'];

/**
 * Scrolls to where the customer left the page. The framework does so too early, while the page before still shows. A page
 * whose data comes later is too short at first: it is scrolled on while it grows, until the customer does something.
 * Returns the function that ends this.
 */
export function returnToPlace() {
  const place = readJson(tabStorage.read(placeKey()), isObject({ y: isNumber }));
  if (!place) return;
  const show = () => {
    window.scrollTo({ top: place.y, behavior: 'instant' });
    return Math.abs(window.scrollY - place.y) < 1;
  };
  if (show()) return;
  const ended = new AbortController();
  const growth = new ResizeObserver(() => show() && ended.abort());
  growth.observe(document.body);
  ended.signal.addEventListener('abort', () => growth.disconnect());
  const options = { capture: true, passive: true, signal: ended.signal };
  for (const action of actions) window.addEventListener(action, () => ended.abort(), options);
  return () => ended.abort();
}

/** Opens a page at its top in place of the current one. It takes over the entry in the history, and with it the note. */
export function replacePage(address: string) {
  tabStorage.write(placeKey(), JSON.stringify({ x: 0, y: 0 }));
  void Router.replace(address);
}
