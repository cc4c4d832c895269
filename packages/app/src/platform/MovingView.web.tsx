import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type * as phone from './MovingView';

/** Adds the keyframes to the page's style sheet. The browser understands the other animation styles as they are. */
const ruleOf = (animationKeyframes: unknown) =>
  StyleSheet.create({ rule: { animationKeyframes } as ViewStyle }).rule;

export function MovingView({ style, ...props }: ComponentProps<typeof phone.MovingView>) {
  const { animationName, pointerEvents, ...rest } = StyleSheet.flatten(style) as ViewStyle & {
    animationName?: unknown;
  };
  return (
    <View
      pointerEvents={pointerEvents} // in the style, which becomes an inline one, a browser would ignore "box-none"
      {...(props as ViewProps)}
      style={[rest, animationName ? ruleOf(animationName) : undefined]}
    />
  );
}

export const cubicBezier = (...points: number[]) => `cubic-bezier(${points})`;
