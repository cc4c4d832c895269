import Router from 'next/router';
import { tabStorage } from '~/platform/tabStorage';
import { isNumber, isObject, readJson } from '~/utils/readJson';

/** Under this key the framework notes how far the current entry of the history was scrolled when the customer left it. */
const placeKey = () => `__next_scroll_${history.state?.key}`;

/** Scrolls to where the customer left the page. The framework does so too early, while the page before still shows. */
export function returnToPlace() {
  const place = readJson(tabStorage.read(placeKey()), isObject({ y: isNumber }));
  if (place) window.scrollTo({ top: place.y, behavior: 'instant' });
}

/** Opens a page at its top in place of the current one. It takes over the entry in the history, and with it the note. */
export function replacePage(address: string) {
  tabStorage.write(placeKey(), JSON.stringify({ x: 0, y: 0 }));
  void Router.replace(address);
}
