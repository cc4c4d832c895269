import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  /** The opacity while a finger is down. */
  dimTo: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
