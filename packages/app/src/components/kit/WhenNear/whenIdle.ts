const waiting = new Set<() => void>();
let isAsking = false;

function ask() {
  isAsking = waiting.size > 0;
  if (!isAsking) return;
  requestIdleCallback(() => {
    const [first] = waiting;
    waiting.delete(first);
    first?.();
    ask();
  });
}

/** Runs the callbacks one by one, each when the browser has nothing else to do. The answer takes one back. */
export function whenIdle(callback: () => void): () => void {
  // Safari doesn't tell
  if (typeof requestIdleCallback !== 'function') return () => {};
  waiting.add(callback);
  if (!isAsking) ask();
  return () => void waiting.delete(callback);
}
