import { useWindowDimensions } from 'react-native';
import { breakpoint, type Breakpoint } from '~/theme/tokens';

const largestFirst = (Object.keys(breakpoint) as Breakpoint[]).reverse();

/** The largest breakpoint that the window reaches, of all or only of `names`. */
export function useBreakpoint(names?: readonly string[]): Breakpoint | undefined {
  const { width } = useWindowDimensions();
  return largestFirst.find((name) => (names?.includes(name) ?? true) && width >= breakpoint[name]);
}
