import { useBreakpointValue } from '~/hooks/useBreakpointValue';

type Frame = { height?: number; aspectRatio?: number };

const frames = {
  base: { count: 2.3, height: 280 },
  sm: { count: 3.3, height: 340 },
  md: { count: 4.3, height: 400 },
  lg: { count: 5.3, height: 450 },
  xl: { count: 6, height: 500 },
};

/** How many tall banners stand side by side, and the size of each. */
export function useBannerFrame(): { count: number; frame: Frame } {
  const { count, ...frame } = useBreakpointValue(frames);
  return { count, frame };
}
