import { useContext, type PropsWithChildren } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import type { ColorValue } from '~/theme/colors';
import { Container } from '~/components/kit/Container/Container';
import { SafeAreaView } from '~/components/kit/SafeAreaView/SafeAreaView';
import { BottomTabBarHeightContext, HeaderHeightContext } from '~/navigation/library';

type WrapperProps = PropsWithChildren<{
  isSafeArea?: boolean;
  flex?: number;
  backgroundColor?: ColorValue;
  /** The colour behind the phone's status bar on a screen without a header. */
  topColor?: ColorValue;
}>;

/** The background of a screen. It keeps the content clear of the phone's own bars, unless a header or tabs do so. */
export function Wrapper({ isSafeArea = false, flex, backgroundColor, topColor, children }: WrapperProps) {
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
  if (!hasTabs) edges.push('bottom');
  if (!hasHeader && !topColor) edges.push('top');
  return (
    <SafeAreaView edges={edges} flex={flex} backgroundColor={backgroundColor}>
      {!hasHeader && topColor ? <SafeAreaView edges={['top']} flex={0} backgroundColor={topColor} /> : null}
      {children}
    </SafeAreaView>
  );
}
