import type * as app from './useBannerFrame';

const whole = { count: 1, frame: { height: undefined, aspectRatio: 17 / 28 } };

/** One banner fills one column of the page. With the app's fixed heights it would be cut off at both sides. */
export const useBannerFrame: typeof app.useBannerFrame = () => whole;
