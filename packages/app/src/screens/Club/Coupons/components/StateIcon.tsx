/*
 * Shows a coupon's state as a ring on a pale disc. `StateIcon` looks up the name in `badges`,
 * which gives the colour of the disc and the props for `CouponRoundedIcon`. For `waiting` it draws
 * `LoadingSpinner` around the coupon instead, and for `done` it adds confetti behind the disc. The
 * names also limit which icons a `CouponNotice` may ask for.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '~/resources/icons/Icons';
import { Confetti } from '~/resources/illustrations/Confetti';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';
import { CouponRoundedIcon } from './CouponRoundedIcon';
import { LoadingSpinner } from './Spinner/LoadingSpinner';

/**
 * Only what differs between the states; size, border width and ground are set once in `StateIcon`.
 */
type Badge = Pick<
  ComponentProps<typeof CouponRoundedIcon>,
  'source' | 'icon' | 'color' | 'iconColor' | 'showNegative'
>;

/** Each icon with the colour of the disc behind it. */
const badges = {
  coupon: [
    'client.secondaryLight.backgroundColor',
    {
      source: Icons.coupon,
      color: 'client.secondary.backgroundColor',
      iconColor: 'client.secondaryLight.color',
    },
  ],
  question: ['warning.backgroundColor', { icon: 'exclamation', color: 'warning.color' }],
  done: ['success.backgroundColor', { icon: 'check', color: 'success.color' }],
  off: [
    'danger.backgroundColor',
    { source: Icons.coupon, color: 'danger.color', iconColor: 'gray.500', showNegative: true },
  ],
  broken: ['danger.backgroundColor', { source: Icons.coupon_broken, color: 'danger.color' }],
} as const satisfies Record<string, readonly [ColorValue, Badge]>;

/**
 * `waiting` has no row in `badges`, because it draws a spinner in place of a badge.
 */
export type StateIconName = keyof typeof badges | 'waiting';

/**
 * The capital letter makes JSX take it for a component and not for a native tag.
 */
const WaitingCoupon = Icons.coupon;

/** The large icon that shows the state of a coupon. Its size is the same in all states, so that nothing jumps. */
export function StateIcon({ name }: { name: StateIconName }) {
  const { colors } = useTheme();
  // `waiting` borrows the row of `coupon`, but uses only its disc colour.
  const [pale, badge] = badges[name === 'waiting' ? 'coupon' : name];
  const ground = resolveColor(colors, pale);
  return (
    <View style={styles.icon}>
      {name === 'done' && <Confetti style={styles.confetti} aria-hidden />}
      <View style={[styles.disc, { backgroundColor: ground }]}>
        {name === 'waiting' ? (
          <LoadingSpinner>
            <WaitingCoupon size={34} color={colors.client.secondaryLight.color} aria-hidden />
          </LoadingSpinner>
        ) : (
          <CouponRoundedIcon {...badge} ground={pale} size={85} borderWidth={7} iconSize="4xl" />
        )}
      </View>
    </View>
  );
}

/**
 * The confetti is outside the layout, so the box of 200 and the disc of 149 stay put when it
 * appears.
 */
const styles = StyleSheet.create({
  icon: { height: 200, alignItems: 'center', justifyContent: 'center' },
  confetti: { position: 'absolute' },
  disc: {
    width: 149,
    height: 149,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
