type Pulls = {
  /** Whether it can go that way; else what was pressed scrolls, or nothing moves. */
  canGo: (way: 'up' | 'down') => boolean;
  /** Pixels below the place where it was, or above where negative. */
  onPull: (distance: number) => void;
  /** `speed` in pixels a millisecond. */
  onRelease: (distance: number, speed: number) => void;
};

type Point = Pick<Touch, 'clientX' | 'clientY' | 'target'>;

/** A press moves less than this. */
const slack = 6;

/** What scrolls inside the panel has been scrolled from its top. */
function isScrolled(panel: Element, target: Element) {
  for (let view = target; view !== panel && view.parentElement; view = view.parentElement) {
    if (view.scrollTop > 0) return true;
  }
  return false;
}

/** Tells how a finger or the mouse pulls at a panel in the browser. Answers how to stop that. */
export function followPulls(panel: HTMLElement, { canGo, onPull, onRelease }: Pulls) {
  let start: { x: number; y: number; time: number; target: Element } | undefined;
  let distance = 0;
  let isPulling = false;

  const begin = ({ clientX: x, clientY: y, target }: Point) => {
    start = { x, y, time: performance.now(), target: target as Element };
    isPulling = false;
  };
  /** Answers whether the panel follows this movement. */
  const move = ({ clientX, clientY }: Point) => {
    if (!start) return false;
    distance = clientY - start.y;
    const aside = Math.abs(clientX - start.x);
    if (!isPulling) {
      if (Math.max(Math.abs(distance), aside) < slack) return false;
      const way = distance > 0 ? 'down' : 'up';
      isPulling =
        Math.abs(distance) > aside && canGo(way) && !(way === 'down' && isScrolled(panel, start.target));
      if (!isPulling) start = undefined;
    }
    if (isPulling) onPull(distance);
    return isPulling;
  };
  const end = () => {
    if (start && isPulling) onRelease(distance, Math.abs(distance) / (performance.now() - start.time));
    start = undefined;
  };

  const listening = new AbortController();
  const { signal } = listening;
  panel.addEventListener('touchstart', (event) => begin(event.touches[0]), { signal, passive: true });
  // a movement that the panel follows must not scroll, too
  panel.addEventListener('touchmove', (event) => move(event.touches[0]) && event.preventDefault(), {
    signal,
    passive: false,
  });
  panel.addEventListener('touchend', end, { signal });
  panel.addEventListener('touchcancel', end, { signal });
  panel.addEventListener(
    'mousedown',
    (event) => {
      const isText = (event.target as Element).matches('input, textarea');
      if (event.button === 0 && !isText) begin(event as Point);
    },
    { signal },
  );
  window.addEventListener('mousemove', (event) => move(event as Point), { signal });
  window.addEventListener('mouseup', end, { signal });
  // a mouse that pulled at a button hasn't pressed it
  panel.addEventListener(
    'click',
    (event) => {
      if (isPulling) event.stopPropagation();
      isPulling = false;
    },
    { signal, capture: true },
  );
  return () => listening.abort();
}
