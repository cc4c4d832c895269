/*
 * Sets the channel to "web"; the type comes from the app's module, so both accept the same values.
 */
import type * as app from './channel';

export const channel: typeof app.channel = 'web';
