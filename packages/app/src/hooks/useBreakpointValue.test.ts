/*
 * Checks the order in which distinct values come out of the hook as it renders: `base` first, then
 * the value for the window's width.
 */
import { renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useBreakpointValue } from './useBreakpointValue';

const window = (width: number) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });

test.each([
  [390, { base: 1, md: 3 }, [1]],
  [800, { base: 1, md: 3 }, [1, 3]],
  [800, { base: 1, sm: 2 }, [1, 2]],
  [500, { base: 1, sm: 2, md: 3 }, [1, 2]],
])('a window of %i with %o gives %o', async (width, values, expected) => {
  window(width);
  const seen: number[] = [];
  await renderHook(() => seen.push(useBreakpointValue(values)));
  // The Set drops repeats but keeps first-seen order, so 1, 3, 3 counts as [1, 3].
  expect([...new Set(seen)]).toEqual(expected);
});
