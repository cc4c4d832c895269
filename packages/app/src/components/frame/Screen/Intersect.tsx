import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useScreen } from './ScreenProvider';

/**
 * Marks a place of a screen's scrolling content, where it stands directly inside. `useScreen().isIntersecting` tells
 * whether the customer has come that far.
 */
export function Intersect({ children }: PropsWithChildren) {
  const { onIntersectionPointChanged } = useScreen();
  return (
    <View onLayout={({ nativeEvent }) => onIntersectionPointChanged(nativeEvent.layout.y)}>{children}</View>
  );
}
