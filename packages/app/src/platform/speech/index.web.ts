/*
 * Shares the phone's listening code, and leaves the permission to the browser.
 */
import { isAvailable, listen } from './listen';
import type { Speech } from './types';

export const speech: Speech = { isAvailable, askPermission: async () => true, listen };
