type LoadCode = (path: string) => Promise<void>;

const scope = globalThis as { __loadBundleAsync?: LoadCode };
const load = scope.__loadBundleAsync;
const shared = document.querySelector<HTMLLinkElement>('#late-code');
const path = shared?.getAttribute('href');

/** Nothing has been loaded for this long: the first screen has what it needs. */
const quiet = 1000;

function whenQuiet(callback: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const observer = new PerformanceObserver(() => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      observer.disconnect();
      callback();
    }, quiet);
  });
  observer.observe({ type: 'resource', buffered: true });
}

// An exported page comes without what its late parts share. The first of them that is loaded needs it before its
// own code, and mostly finds it there: a weak network brings it after the first screen's pictures and prices.
if (shared && path && load) {
  scope.__loadBundleAsync = async (part) => {
    await load(path);
    if (part !== 'shared') await load(part);
  };
  whenQuiet(() => (shared.rel = 'prefetch'));
}
