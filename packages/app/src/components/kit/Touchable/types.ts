import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  /** The opacity while a finger is down. */
  dimTo: number;
  /** For a card with buttons inside. Its texts must stand in `LinkTexts`. */
  holdsButtons?: boolean;
  /**
   * For an option whose choice does more than mark it, such as closing its sheet: a browser's arrow keys then move to it
   * without choosing it.
   */
  actsAtOnce?: boolean;
  /**
   * One name for buttons that customers press one after the other at the same place, such as the back buttons of several
   * screens. Otherwise a quick press on the second one is taken for a double press on the first.
   */
  series?: string;
  /**
   * For what can't be taken back, for what changes a delivery unnoticed, and for what would close a question unread: the
   * second half of a double press does nothing here even if it comes late. With "around", it also does nothing to what
   * takes the place of this button.
   */
  needsLook?: boolean | 'around';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
