import { cubicBezier } from '~/platform/MovingView';

const overshoot = cubicBezier(0.3, 1.5, 0.5, 1);
const played = (duration: number, delay: number) => ({
  animationDuration: `${duration}ms` as const,
  animationDelay: `${delay}ms` as const,
  animationFillMode: 'both' as const,
  animationTimingFunction: overshoot,
});

/** Grows from its middle. */
export const pop = (delay: number) => ({
  ...played(450, delay),
  animationName: {
    from: { opacity: 0, transform: 'scale(0.2)' },
    '30%': { opacity: 1 },
    to: { opacity: 1, transform: 'scale(1)' },
  },
});

/** Moves up to its place from `distance` below, or down from above if that is negative. */
export const rise = (delay: number, distance: number) => ({
  ...played(500, delay),
  animationName: {
    from: { opacity: 0, transform: `translateY(${distance}px)` },
    '20%': { opacity: 1 },
    to: { opacity: 1, transform: 'translateY(0px)' },
  },
});

/** Tips to the left and stays so. */
export const tip = (delay: number) => ({
  ...played(600, delay),
  animationName: {
    from: { transform: 'rotate(0deg)' },
    to: { transform: 'rotate(-12deg)' },
  },
});

/** Rolls to its place from the right. */
export const roll = (delay: number) => ({
  ...played(600, delay),
  animationName: {
    from: { opacity: 0, transform: 'translateX(90px) rotate(220deg)' },
    '20%': { opacity: 1 },
    to: { opacity: 1, transform: 'translateX(0px) rotate(0deg)' },
  },
});
