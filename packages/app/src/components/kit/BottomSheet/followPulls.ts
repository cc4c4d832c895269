type Pulls = {
  /** Whether the panel can move that way. If not, the finger scrolls the content as usual. */
  canGo: (way: 'up' | 'down') => boolean;
  /** `distance` is in pixels, negative upwards. */
  onPull: (distance: number) => void;
  /** `speed` is in pixels a millisecond. */
  onRelease: (distance: number, speed: number) => void;
};

type Point = Pick<Touch, 'clientX' | 'clientY' | 'target'>;

/** A finger that moves fewer pixels than this is pressing, not pulling. */
const slack = 6;

/** Whether the content under the finger has been scrolled down: a pull then scrolls it back up. */
function isScrolled(panel: Element, target: Element) {
  for (let view = target; view !== panel && view.parentElement; view = view.parentElement) {
    if (view.scrollTop > 0) return true;
  }
  return false;
}

/** Reports how a finger or the mouse pulls at a panel in the browser. Returns a function that stops the listening. */
export function followPulls(panel: HTMLElement, { canGo, onPull, onRelease }: Pulls) {
  let start: { x: number; y: number; time: number; target: Element } | undefined;
  let distance = 0;
  let isPulling = false;

  const begin = ({ clientX: x, clientY: y, target }: Point) => {
    start = { x, y, time: performance.now(), target: target as Element };
    isPulling = false;
  };
  /** Returns whether the panel follows this movement. */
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
  // the content must not scroll while the panel follows the finger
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
  // the browser sends a click after a pull with the mouse, but the customer hasn't pressed anything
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
