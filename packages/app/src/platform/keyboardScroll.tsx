import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Keeps the foot of a screen above the keyboard. */
export { KeyboardStickyView as KeyboardFoot } from 'react-native-keyboard-controller';

/** Belongs once around the whole app, and tracks the keyboard for all scroll views. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

export type KeyboardScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** The space between the focused field and the keyboard. */
  keyboardGap: number;
};

/** A scroll view that keeps the focused field above the keyboard. */
export const KeyboardScroll = ({ ref, keyboardGap, ...props }: KeyboardScrollProps) => (
  <KeyboardAwareScrollView {...props} ref={ref as never} bottomOffset={keyboardGap} />
);
