import { useEffect, useRef, type ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardFoot as OnPhones, KeyboardScrollProps } from './keyboardScroll';

/** A browser follows its keyboard by itself. */
export { Fragment as KeyboardProvider } from 'react';

export function KeyboardFoot(props: ComponentProps<typeof OnPhones>) {
  const { offset: _, ...rest } = props;
  return <View {...rest} />;
}

/** The quiet after which a scroll counts as ended. */
const restTime = 100;

/** A browser keeps the focused field in view by itself, but doesn't tell when a fling comes to rest. */
export function KeyboardScroll(props: KeyboardScrollProps) {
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
