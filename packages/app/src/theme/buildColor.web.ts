import type { Color } from './colors';

/** A browser build has no colours of its own, because it serves all retailers. */
export const buildColor = (_key: string, builtIn: Color) => builtIn;
