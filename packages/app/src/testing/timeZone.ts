import { runInThisContext } from 'node:vm';

const home = process.env.TZ;

/**
 * Moves the phone to another time zone, or back home. The time zone belongs to the real process, outside the test's own
 * sandbox.
 */
export const moveTo = (place = home ?? '') =>
  runInThisContext(`process.env.TZ = ${JSON.stringify(place)}`) as void;
