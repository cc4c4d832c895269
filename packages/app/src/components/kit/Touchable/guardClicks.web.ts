import { seemsMeant, wasMeant, type PlacedPress } from './wasMeant';

const isStillThere = ({ control, x, y }: PlacedPress) =>
  control instanceof Element && control.contains(document.elementFromPoint(x, y));

/** When the mouse went down for the next click. A page can keep that event back; then the click's own time counts. */
let downTime = 0;

/**
 * Runs before all handlers of the page. The focus moves as soon as the mouse is down, and a text field that gets it may
 * make room for its buttons before the click. Everything else is pressed by the click.
 */
function guard(event: MouseEvent) {
  if (event.detail === 0) return; // a key, a screen reader or a script
  const isClick = event.type === 'click';
  const time = (isClick && downTime) || event.timeStamp;
  downTime = isClick ? 0 : time;
  const control =
    (event.target as Element).closest<HTMLElement>('a, button, input, textarea, [tabindex]') ?? undefined;
  const { series, needsLook } = control?.dataset ?? {};
  const judge = isClick || control?.matches('input, textarea') ? wasMeant : seemsMeant;
  if (judge({ control, series, needsLook, x: event.clientX, y: event.clientY, time }, isStillThere)) return;
  event.preventDefault();
  if (isClick) event.stopImmediatePropagation();
}

if (typeof window !== 'undefined')
  for (const type of ['mousedown', 'click'] as const) window.addEventListener(type, guard, true);
