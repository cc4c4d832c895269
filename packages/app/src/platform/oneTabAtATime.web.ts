import type * as phone from './oneTabAtATime';

/** Firefox can freeze a page that was left together with its lock, and then nobody gets it for half an hour. */
export const oneTabAtATime = (async (name, longestWait, task) => {
  if (!navigator.locks) return task(); // older browsers have no locks
  const wait = new AbortController();
  const timer = setTimeout(() => wait.abort(), longestWait);
  try {
    return await navigator.locks.request(name, { signal: wait.signal }, () => {
      clearTimeout(timer);
      return task();
    });
  } catch (error) {
    if (!wait.signal.aborted) throw error;
    return task();
  }
}) satisfies typeof phone.oneTabAtATime;
