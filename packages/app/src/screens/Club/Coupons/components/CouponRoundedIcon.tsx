/*
 * Draws a round frame with a drawing or a named icon in its centre and, if asked, a diagonal bar
 * across it. The theme turns colour names into values for the ring, the bar and a `source`
 * drawing, while `AwesomeIcon` gets the name as it is.
 */
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import type { Picture } from '~/resources/picture';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';
import { fontSizes, radius, type FontSize } from '~/theme/tokens';

interface CouponRoundedIconProps {
  /** Shown instead of the `icon`. */
  source?: Picture;
  icon?: IconName;
  iconSize: FontSize;
  color: ColorValue;
  /**
   * Falls back to `color`, so that the picture matches the ring.
   */
  iconColor?: ColorValue;
  ground?: ColorValue;
  size: number;
  borderWidth: number;
  /** Strikes the picture through. */
  showNegative?: boolean;
}

/** A picture inside a ring. */
export function CouponRoundedIcon({
  source: Drawing,
  icon = 'info',
  iconSize,
  color,
  iconColor = color,
  ground = 'white',
  size,
  borderWidth,
  showNegative = false,
}: CouponRoundedIconProps) {
  const { colors } = useTheme();
  const ink = resolveColor(colors, color);
  const ring = {
    width: size,
    height: size,
    borderWidth,
    borderColor: ink,
    backgroundColor: resolveColor(colors, ground),
  };
  return (
    <View style={[styles.ring, ring]}>
      {Drawing ? (
        <Drawing size={fontSizes[iconSize]} color={resolveColor(colors, iconColor)} aria-hidden />
      ) : (
        <AwesomeIcon icon={icon} size={iconSize} color={iconColor} />
      )}
      {showNegative && (
        <View style={[styles.bar, { left: -borderWidth, right: -borderWidth, backgroundColor: ink }]} />
      )}
    </View>
  );
}

/**
 * The bar has no `top`, so the ring's `justifyContent` centres it. Its sides reach out by the
 * border's width to the outer edge: with a size of 85 and a border of 7, it is 71 + 14 = 85 wide.
 */
const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  bar: { position: 'absolute', height: 7, transform: [{ rotate: '45deg' }] },
});
