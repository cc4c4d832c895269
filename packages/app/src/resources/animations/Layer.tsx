import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Svg } from '~/platform/svg';
import { MovingView } from '~/platform/MovingView';

type Motion = ComponentProps<typeof MovingView>['style'];

/**
 * A part of an animation that moves as a whole. All layers cover the same square, 320 wide, so that their drawings fit
 * together.
 */
export const Layer = ({ motion, children }: PropsWithChildren<{ motion?: Motion }>) => (
  <MovingView style={[StyleSheet.absoluteFill, motion]}>{children}</MovingView>
);

export const Drawing = ({ children }: PropsWithChildren) => (
  <Svg width="100%" height="100%" viewBox="0 0 320 320" style={StyleSheet.absoluteFill}>
    {children}
  </Svg>
);
