import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { textOf } from '../Text/Text';
import { PressArea } from './PressArea';
import type { PressAreaProps } from './types';

export type TouchableProps = Omit<PressAreaProps, 'dimTo' | 'accessibilityLabel' | 'aria-label'> &
  StyleProps<'flex' | 'size' | 'color' | 'spacing' | 'border' | 'position'> & {
    /** What a screen reader says: a key or a text, as in `Text`. Null where the texts inside say it all. */
    accessibilityLabel: string | null;
    /** Its action is running: presses do nothing, and the focus stays. */
    busy?: boolean;
    dimTo?: number;
  };

const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'spacing', 'border', 'position');

/**
 * The base of everything that can be pressed. Its touch area is at least 44 points each way;
 * `hitSlop` replaces that where two stand close, and 0 saves the measuring for what is large anyway.
 */
export function Touchable({
  accessibilityLabel,
  busy = false,
  disabled,
  dimTo = 0.9,
  onPress,
  onLongPress,
  style,
  ...props
}: TouchableProps) {
  const { style: own, rest } = splitStyleProps(props, useTheme());
  return (
    <PressArea
      role="button"
      {...rest}
      aria-label={accessibilityLabel === null ? undefined : textOf(accessibilityLabel)}
      aria-busy={busy || undefined}
      disabled={disabled}
      dimTo={busy ? 1 : dimTo}
      onPress={busy ? undefined : onPress}
      onLongPress={busy ? undefined : onLongPress}
      style={[style, own]}
    />
  );
}
