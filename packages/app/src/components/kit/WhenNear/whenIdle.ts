const waiting = new Set<() => void>();
let isScheduled = false;

function scheduleNext() {
  isScheduled = waiting.size > 0;
  if (!isScheduled) return;
  requestIdleCallback(() => {
    const [first] = waiting;
    waiting.delete(first);
    first?.();
    scheduleNext();
  });
}

/** Runs the callbacks one by one, each when the browser is idle. Returns a function that takes the callback back. */
export function whenIdle(callback: () => void): () => void {
  // Safari lacks it
  if (typeof requestIdleCallback !== 'function') return () => {};
  waiting.add(callback);
  if (!isScheduled) scheduleNext();
  return () => void waiting.delete(callback);
}
