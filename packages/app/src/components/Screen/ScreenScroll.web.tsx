import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenScrollProps } from './ScreenScroll';

/** The quiet after which a scroll counts as ended. */
const restTime = 100;

/** A browser keeps the focused field in view by itself, but doesn't tell when a fling comes to rest. */
export function ScreenScroll(props: ScreenScrollProps) {
  const { keyboardGap: _, onScroll, onMomentumScrollEnd, ...rest } = props;
  const quiet = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(quiet.current), []);
  return (
    <ScrollView
      {...rest}
      onScroll={(event) => {
        onScroll?.(event);
        clearTimeout(quiet.current);
        quiet.current = setTimeout(() => onMomentumScrollEnd?.(event), restTime);
      }}
    />
  );
}
