import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  /** The opacity while a finger is down. */
  dimTo: number;
  /** For a card with buttons inside. Its texts must stand in `LinkTexts`. */
  holdsButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
