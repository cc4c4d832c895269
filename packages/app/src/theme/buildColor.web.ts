import type { Color } from './colors';

/** One browser build serves every retailer, so it has no colours of its own. */
export const buildColor = (_key: string, builtIn: Color) => builtIn;
