import type * as phone from './splashScreen';

/** The page itself draws the splash screen, before any script has loaded: see `browserPage.js`. */
export const hideSplashScreen: typeof phone.hideSplashScreen = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.removeAttribute('id');
  document.body
    // with a `fill`, Safari would keep the invisible splash screen over the app
    .animate({ opacity: [1, 0] }, { duration: 300, pseudoElement: '::after' })
    .finished.finally(() => splash.remove());
};
