import { elementOf } from './elementOf.web';
import type * as phone from './leaveFocus';
import { tabStopsIn } from './tabStops.web';

export const leaveFocus: typeof phone.leaveFocus = (view) => {
  const element = elementOf(view);
  if (!element?.contains(document.activeElement)) return;
  const stops = tabStopsIn(document.body);
  // the control itself could be pressed by a key that is still held down, and might send an order
  const place = stops[stops.findIndex((stop) => element.contains(stop)) - 1]?.parentElement;
  if (!place) return;
  place.tabIndex = -1;
  place.style.outline = 'none';
  place.focus({ preventScroll: true });
};
