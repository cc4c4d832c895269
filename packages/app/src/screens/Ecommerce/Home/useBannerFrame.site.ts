import type { useBannerFrame as inApp } from './useBannerFrame';

const whole = { count: 1, frame: { height: undefined, aspectRatio: 17 / 28 } };

/** One to each of the page's columns: a picture as high as the app's would lose its text at both sides. */
export const useBannerFrame: typeof inApp = () => whole;
