import { wasMeant, type PlacedPress } from './wasMeant';

const isStillThere = ({ control, x, y }: PlacedPress) =>
  control instanceof Element && control.contains(document.elementFromPoint(x, y));

/** Runs before all handlers of the page. */
function guard(event: MouseEvent) {
  if (event.detail === 0) return; // a key, a screen reader or a script
  const { clientX: x, clientY: y, timeStamp: time } = event;
  const control = (event.target as Element).closest<HTMLElement>('a, button, [tabindex]') ?? undefined;
  const { series, needsLook } = control?.dataset ?? {};
  if (wasMeant({ control, series, needsLook, x, y, time }, isStillThere)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

if (typeof window !== 'undefined') window.addEventListener('click', guard, true);
