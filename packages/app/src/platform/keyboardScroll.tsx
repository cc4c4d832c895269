import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** What stands at a screen's foot rises with the keyboard. */
export { KeyboardStickyView as KeyboardFoot } from 'react-native-keyboard-controller';

/** The root mounts it once: it follows the keyboard for every scroll view. */
export { KeyboardProvider } from 'react-native-keyboard-controller';

export type KeyboardScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** Room between the focused field and the keyboard. */
  keyboardGap: number;
};

/** A scroll view that brings the focused field out from under the keyboard. */
export const KeyboardScroll = ({ ref, keyboardGap, ...props }: KeyboardScrollProps) => (
  <KeyboardAwareScrollView {...props} ref={ref as never} bottomOffset={keyboardGap} />
);
