import { runInThisContext } from 'node:vm';

const home = process.env.TZ;

/** Takes the phone to another time zone, or home. Only the real process, outside the test's own sandbox, moves the clocks. */
export const moveTo = (place = home ?? '') =>
  runInThisContext(`process.env.TZ = ${JSON.stringify(place)}`) as void;
