import type * as phone from './splashScreen';

/** The page itself draws the splash screen, before any script has loaded: see `browserPage.js`. */
export const hideSplashScreen: typeof phone.hideSplashScreen = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.removeAttribute('id');
  document.body
    .animate({ opacity: [1, 0] }, { duration: 300, pseudoElement: '::after', fill: 'forwards' })
    .finished.finally(() => splash.remove());
};
