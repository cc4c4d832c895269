import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  /** The opacity while a finger is down. */
  dimTo: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
