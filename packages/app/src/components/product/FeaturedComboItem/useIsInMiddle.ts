import { useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';
import { Emitter } from '~/utils/emitter';

/** Tells whether the view that gets the ref `edge` is in the middle of the window. Until the page scrolls, it is. */
export function useIsInMiddle() {
  const edge = useRef<View>(null);
  const [isInMiddle, setInMiddle] = useState(true);
  useEffect(
    () =>
      Emitter.on('onScroll', () =>
        edge.current?.measureInWindow((_, top) => {
          const place = top / Dimensions.get('window').height;
          setInMiddle(place > 0.15 && place < 0.65);
        }),
      ),
    [],
  );
  return { edge, isInMiddle };
}
