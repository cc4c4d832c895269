import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { Emitter } from '../../utils/emitter';
import type { WhenNearProps } from './types';

/**
 * A block of a long page. It is mounted when the customer comes within a window's height of it, and stays: what they
 * did in it is still there when they come back. The page's screen has to tell of its scrolling.
 */
export function WhenNear({ isFirst = false, height, children }: WhenNearProps) {
  const place = useRef<View>(null);
  const [isMounted, setMounted] = useState(isFirst);

  const look = useEffectEvent(() =>
    place.current?.measureInWindow((_x, y) => {
      if (y < 2 * Dimensions.get('window').height) startTransition(() => setMounted(true));
    }),
  );
  useEffect(() => (isMounted ? undefined : Emitter.on('onScroll', () => look())), [isMounted]);

  return (
    <View
      ref={place}
      collapsable={false}
      onLayout={isMounted ? undefined : () => look()}
      style={{ minHeight: height }}
    >
      {isMounted && children}
    </View>
  );
}
