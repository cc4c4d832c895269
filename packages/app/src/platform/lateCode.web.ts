type LoadCode = (path: string) => Promise<void>;

const scope = globalThis as { __loadBundleAsync?: LoadCode };
const load = scope.__loadBundleAsync;
const shared = document.querySelector<HTMLLinkElement>('#late-code');
const path = shared?.getAttribute('href');

/** After so many milliseconds without a download, the first screen has everything it needs. */
const quietTime = 1000;

function whenQuiet(callback: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const observer = new PerformanceObserver(() => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      observer.disconnect();
      callback();
    }, quietTime);
  });
  observer.observe({ type: 'resource', buffered: true });
}

// `browserPage.js` moves the code that several late-loaded screens share into a file of its own. It must run before the
// first of those screens. Usually it has been fetched ahead by then: after the first screen's pictures and prices, so
// that it doesn't delay them on a slow network.
if (shared && path && load) {
  scope.__loadBundleAsync = async (part) => {
    await load(path);
    if (part !== 'shared') await load(part);
  };
  whenQuiet(() => (shared.rel = 'prefetch'));
}
