/*
 * Gives callers undefined, which they must check for before calling.
 */
import type * as phone from './openSettings';

export const openSettings: typeof phone.openSettings = undefined;
