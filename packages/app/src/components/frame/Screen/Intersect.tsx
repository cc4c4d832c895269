import { useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useScreen } from './ScreenProvider';

/**
 * Marks a place of a screen's scrolling content, where it stands directly inside. `useScreen().isIntersecting` tells
 * whether the customer has come that far.
 */
export function Intersect({ children }: PropsWithChildren) {
  const { onIntersectionPointChanged, contentHeight } = useScreen();
  const marker = useRef<View>(null);
  const measure = useEffectEvent(() => marker.current?.measure((_, y) => onIntersectionPointChanged(y)));
  // a browser tells of a new size, but not when something above grows
  useEffect(() => void measure(), [contentHeight]);
  return (
    <View ref={marker} onLayout={({ nativeEvent }) => onIntersectionPointChanged(nativeEvent.layout.y)}>
      {children}
    </View>
  );
}
