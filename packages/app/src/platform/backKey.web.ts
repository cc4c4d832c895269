import type { onBackKey as OnBackKey } from './backKey';

/** A browser's own button leaves the page, and no other key means going back. */
export const onBackKey: typeof OnBackKey = () => () => {};
