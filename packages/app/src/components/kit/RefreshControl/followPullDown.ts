interface Pull {
  canPull: () => boolean;
  /** Receives how many pixels the finger has pulled down. */
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

/** A finger that moves fewer pixels than this is pressing, not pulling. */
const slack = 10;

/** Reports how a finger pulls down content that is scrolled to its top. Returns a function that stops the listening. */
export function followPullDown(scroller: HTMLElement, { canPull, onPull, onRelease }: Pull) {
  let start: Touch | undefined;
  let distance = 0;

  const listening = new AbortController();
  // passive listeners never delay scrolling
  const options = { signal: listening.signal, passive: true };
  scroller.style.overscrollBehaviorY = 'contain'; // the page behind must not move with the pull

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
      distance = Math.min(distance, 1); // too little to load anything
      end();
    },
    options,
  );
  return () => listening.abort();
}
