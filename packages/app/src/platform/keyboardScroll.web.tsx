import { useEffect, useRef, type ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import type * as phone from './keyboardScroll';

/** Browsers adapt to the keyboard by themselves. */
export { Fragment as KeyboardProvider } from 'react';

export function KeyboardFoot(props: ComponentProps<typeof phone.KeyboardFoot>) {
  const { offset: _, ...rest } = props;
  return <View {...rest} />;
}

/** A scroll counts as ended after so many milliseconds without an event. */
const endDelay = 100;

/** Browsers keep the focused field in view, but don't report the end of a scroll. */
export function KeyboardScroll(props: phone.KeyboardScrollProps) {
  const { keyboardGap: _, onScroll, onMomentumScrollEnd, ...rest } = props;
  const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(endTimer.current), []);
  return (
    <ScrollView
      {...rest}
      onScroll={(event) => {
        onScroll?.(event);
        clearTimeout(endTimer.current);
        endTimer.current = setTimeout(() => onMomentumScrollEnd?.(event), endDelay);
      }}
    />
  );
}
