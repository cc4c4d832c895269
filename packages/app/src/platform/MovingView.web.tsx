import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type * as phone from './MovingView';

/** Adds the keyframes to the page's style sheet. The browser understands the other animation styles as they are. */
const ruleOf = (animationKeyframes: unknown) =>
  StyleSheet.create({ rule: { animationKeyframes } as ViewStyle }).rule;

export function MovingView({ style, ...props }: ComponentProps<typeof phone.MovingView>) {
  const { animationName, ...rest } = StyleSheet.flatten(style) as ViewStyle & { animationName?: unknown };
  return <View {...(props as ViewProps)} style={[rest, animationName ? ruleOf(animationName) : undefined]} />;
}

export const cubicBezier = (...points: number[]) => `cubic-bezier(${points})`;
