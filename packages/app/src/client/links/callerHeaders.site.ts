import type { callerHeaders as ofApp } from './callerHeaders';

/** The gateway goes by the page's origin, which a browser sends along by itself. */
export const callerHeaders: typeof ofApp = () => ({});
