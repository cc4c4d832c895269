import { wasMeant, type PlacedPress } from './wasMeant';

function controlAt(target: Element) {
  const control = target.closest<HTMLElement>('a, button, [tabindex]');
  return control?.dataset.series ?? control ?? undefined;
}

const isStillThere = ({ control, x, y }: PlacedPress) =>
  control instanceof Element && control.contains(document.elementFromPoint(x, y));

/** Runs before all handlers of the page. */
function guard(event: MouseEvent) {
  if (event.detail === 0) return; // a key, a screen reader or a script
  const { clientX: x, clientY: y, timeStamp: time } = event;
  if (wasMeant({ control: controlAt(event.target as Element), x, y, time }, isStillThere)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

if (typeof window !== 'undefined') window.addEventListener('click', guard, true);
