import type { openSettings as OpenSettings } from './openSettings';

export const openSettings: typeof OpenSettings = undefined;
