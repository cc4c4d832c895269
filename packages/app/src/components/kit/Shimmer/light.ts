import { duration } from '~/theme/tokens';

export type SweepProps = { round: number; delay: number };

/** Fades into the grey of the box at both ends. */
export const light = 'linear-gradient(100deg, #e6eaef, #f3f5f8, #e6eaef)';

/**
 * Moves the light over its box, then pauses until the other turns have passed. Only the transform is animated, which
 * costs the JavaScript thread nothing, however many boxes there are.
 */
export const sweepKeyframes = <Transform>(round: number, to: (x: `${number}%`) => Transform) => ({
  '0%': { transform: to('-100%') },
  [`${(100 * duration.shimmer) / round}%`]: { transform: to('100%') },
  '100%': { transform: to('100%') },
});
