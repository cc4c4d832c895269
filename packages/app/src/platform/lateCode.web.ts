type LoadCode = (path: string) => Promise<void>;

const scope = globalThis as { __loadBundleAsync?: LoadCode };
const load = scope.__loadBundleAsync;
const shared = document.querySelector<HTMLLinkElement>('#late-code');
const path = shared?.getAttribute('href');

// An exported page comes without what its late parts share. The first of them that is loaded needs it before its
// own code, and finds it there: it is fetched when the first screen has what it needs.
if (shared && path && load) {
  scope.__loadBundleAsync = async (part) => {
    await load(path);
    if (part !== 'shared') await load(part);
  };
  setTimeout(() => (shared.rel = 'prefetch'), 3000);
}
