import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';

type Motion = ComponentProps<typeof Animated.View>['style'];

/** What moves as one. Each layer of an animation covers the same square of 320, so that drawings fit together. */
export const Layer = ({ motion, children }: PropsWithChildren<{ motion?: Motion }>) => (
  <Animated.View style={[StyleSheet.absoluteFill, motion]}>{children}</Animated.View>
);

export const Drawing = ({ children }: PropsWithChildren) => (
  <Svg width="100%" height="100%" viewBox="0 0 320 320" style={StyleSheet.absoluteFill}>
    {children}
  </Svg>
);
