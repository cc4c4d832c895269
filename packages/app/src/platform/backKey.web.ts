import type * as phone from './backKey';

/** Browsers have no back key: their back button leaves the page. */
export const onBackKey: typeof phone.onBackKey = () => () => {};
