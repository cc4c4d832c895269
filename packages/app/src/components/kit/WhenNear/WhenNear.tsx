import { startTransition, useEffect, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { Emitter } from '~/utils/emitter';
import type { WhenNearProps } from './types';

const ifNear = (place: View | null, callback: () => void) =>
  place?.measureInWindow((_x, y) => {
    if (y < 2 * Dimensions.get('window').height) startTransition(callback);
  });

/**
 * A block of a long page. It is mounted when the customer scrolls to within a window's height of it, and then stays
 * mounted, so that it keeps its state. The page's `Screen` needs `notifyOnScroll`.
 */
export function WhenNear({ isFirst = false, height, children }: WhenNearProps) {
  const place = useRef<View>(null);
  const [isMounted, setMounted] = useState(isFirst);

  useEffect(() => {
    if (isMounted) return;
    return Emitter.on('onScroll', () => ifNear(place.current, () => setMounted(true)));
  }, [isMounted]);

  return (
    <View
      ref={place}
      collapsable={false}
      onLayout={isMounted ? undefined : () => ifNear(place.current, () => setMounted(true))}
      style={{ minHeight: height }}
    >
      {isMounted && children}
    </View>
  );
}
