interface Pull {
  canPull: () => boolean;
  /** Pixels below the place where the finger went down. */
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

/** A press moves less than this. */
const slack = 10;

/** Follows a finger that pulls at content scrolled to its top. Answers how to stop that. */
export function followPullDown(scroller: HTMLElement, { canPull, onPull, onRelease }: Pull) {
  let start: Touch | undefined;
  let distance = 0;

  const listening = new AbortController();
  // Passive listeners never hold a scroll up. So that nothing moves under the pull, the page behind takes no part in it.
  const options = { signal: listening.signal, passive: true };
  scroller.style.overscrollBehaviorY = 'contain';

  scroller.addEventListener(
    'touchstart',
    ({ touches }) => {
      start = touches.length === 1 && scroller.scrollTop <= 0 && canPull() ? touches[0] : undefined;
      distance = 0;
    },
    options,
  );
  scroller.addEventListener(
    'touchmove',
    ({ touches: [{ clientX, clientY }] }) => {
      if (!start) return;
      const down = clientY - start.clientY;
      if (!distance) {
        const aside = Math.abs(clientX - start.clientX);
        if (Math.max(Math.abs(down), aside) < slack) return;
        if (aside > down || scroller.scrollTop > 0) return (start = undefined);
      }
      distance = Math.max(down - slack, 1);
      onPull(distance);
    },
    options,
  );
  const end = () => {
    if (start && distance) onRelease(distance);
    start = undefined;
  };
  scroller.addEventListener('touchend', end, options);
  scroller.addEventListener(
    'touchcancel',
    () => {
      distance = Math.min(distance, 1);
      end();
    },
    options,
  );
  return () => listening.abort();
}
