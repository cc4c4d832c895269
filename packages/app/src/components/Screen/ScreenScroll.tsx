import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

export type ScreenScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** Room between the focused field and the keyboard. */
  keyboardGap: number;
};

/** Scrolls the focused field out from under the keyboard. */
export const ScreenScroll = ({ ref, keyboardGap, ...props }: ScreenScrollProps) => (
  <KeyboardAwareScrollView {...props} ref={ref as never} bottomOffset={keyboardGap} />
);
