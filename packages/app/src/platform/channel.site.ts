import type { channel as OfApp } from './channel';

export const channel: typeof OfApp = 'web';
