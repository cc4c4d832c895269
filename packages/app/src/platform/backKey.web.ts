import type { onBackKey as OnBackKey } from './backKey';

/** Browsers have no back key: their back button leaves the page. */
export const onBackKey: typeof OnBackKey = () => () => {};
