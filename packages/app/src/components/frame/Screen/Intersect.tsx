import { useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useScreen } from './ScreenProvider';

/**
 * Marks a place in a screen's scrolling content, of which it must be a direct child. `useScreen().isIntersecting` tells
 * whether the customer has scrolled that far.
 */
export function Intersect({ children }: PropsWithChildren) {
  const { onIntersectionPointChanged, contentHeight } = useScreen();
  const marker = useRef<View>(null);
  const measure = useEffectEvent(() => marker.current?.measure((_, y) => onIntersectionPointChanged(y)));
  // a browser calls `onLayout` for a new size, but not when content above grows and pushes the marker down
  useEffect(() => void measure(), [contentHeight]);
  return (
    <View ref={marker} onLayout={({ nativeEvent }) => onIntersectionPointChanged(nativeEvent.layout.y)}>
      {children}
    </View>
  );
}
