import { useWindowDimensions } from 'react-native';
import { breakpoint, type Breakpoint } from '~/theme/tokens';

const largestFirst = (Object.keys(breakpoint) as Breakpoint[]).reverse();

/** The largest breakpoint, among `names` when they are given, that the window reaches. */
export function useBreakpoint(names?: readonly string[]): Breakpoint | undefined {
  const { width } = useWindowDimensions();
  return largestFirst.find((name) => (names?.includes(name) ?? true) && width >= breakpoint[name]);
}
