import { duration } from '~/theme/tokens';

export type SweepProps = { round: number; delay: number };

/** Fades into the grey of the box at both ends. */
export const light = 'linear-gradient(100deg, #e6eaef, #f3f5f8, #e6eaef)';

/**
 * The way of the light over its box, with a pause at the end until the other turns have passed.
 * Only a transform moves, which costs the thread of the app nothing however many boxes there are.
 */
export const wayOf = <Transform>(round: number, to: (x: `${number}%`) => Transform) => ({
  '0%': { transform: to('-100%') },
  [`${(100 * duration.shimmer) / round}%`]: { transform: to('100%') },
  '100%': { transform: to('100%') },
});
