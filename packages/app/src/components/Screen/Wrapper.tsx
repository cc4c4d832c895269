/*
 * Chooses the ground that a screen's children stand on. Without `isSafeArea` it is a plain
 * `Container`; with it, a `SafeAreaView` whose padded edges depend on the navigation around the
 * screen.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, type PropsWithChildren } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import type { ColorValue } from '../../theme/colors';
import { Container } from '../Container/Container';
import { SafeAreaView } from '../SafeAreaView/SafeAreaView';

type WrapperProps = PropsWithChildren<{ isSafeArea?: boolean; flex?: number; backgroundColor?: ColorValue }>;

/** The ground of a screen, clear of the system's bars where no header and no tabs stand between. */
export function Wrapper({ isSafeArea = false, flex, backgroundColor, children }: WrapperProps) {
  // React Navigation's height contexts are undefined outside a header or tab navigator. A height
  // of 0 also counts as absent.
  const hasHeader = Boolean(useContext(HeaderHeightContext));
  const hasTabs = Boolean(useContext(BottomTabBarHeightContext));
  if (!isSafeArea) {
    return (
      <Container flex={flex} bg={backgroundColor}>
        {children}
      </Container>
    );
  }
  const edges: Edge[] = ['left', 'right'];
  // A header or tab bar already covers its own edge, so adding that edge again would leave a
  // double gap.
  if (!hasHeader) edges.push('top');
  if (!hasTabs) edges.push('bottom');
  return (
    <SafeAreaView edges={edges} flex={flex} backgroundColor={backgroundColor}>
      {children}
    </SafeAreaView>
  );
}
