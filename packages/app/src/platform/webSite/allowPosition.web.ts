/*
 * Resolves at once, because a browser asks for the position itself.
 */
import type * as phone from './allowPosition';

export const allowPosition: typeof phone.allowPosition = async () => {};
