/*
 * Shows that something is in progress with two rings on top of each other: a pale full one, and
 * one with only its top side coloured, which turns. The children are centred in the box and don't
 * turn with it. If the customer prefers reduced motion, both rings stay but nothing moves.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { MovingView } from '~/platform/MovingView';
import type { ClientColors } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';

type LoadingSpinnerProps = PropsWithChildren<{
  durationMs?: number;
  size?: number;
  width?: number;
  /**
   * Names a group of client colours, of which only the `backgroundColor` is used.
   */
  style?: Exclude<keyof ClientColors, 'composition'>;
}>;

/** A ring that turns around its content. */
export function LoadingSpinner({
  durationMs = 1000,
  size = 84,
  width = 7,
  style = 'secondary',
  children,
}: LoadingSpinnerProps) {
  const color = useTheme().colors.client[style].backgroundColor;
  const isStill = useReducedMotion();
  // Half the size as radius makes a circle: 84 gives 42.
  const ring = { ...StyleSheet.absoluteFill, borderWidth: width, borderRadius: size / 2 } as const;
  return (
    <View
      role="progressbar"
      aria-label={translate('accessibility.component.spinner')}
      style={[styles.box, { width: size, height: size }]}
    >
      <View style={[ring, { borderColor: color, opacity: 0.25 }]} />
      <MovingView
        style={[
          ring,
          { borderColor: 'transparent', borderTopColor: color },
          !isStill && { ...turning, animationDuration: `${durationMs}ms` },
        ]}
      />
      {children}
    </View>
  );
}

/**
 * Linear timing and end positions that look alike, 0 and 360 degrees, let the turns join without a
 * jerk.
 */
const turning = {
  animationName: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
