import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { useTheme } from '~/theme/ThemeContext';
import { textOf } from '../Text/Text';
import { PressArea } from './PressArea';
import type { PressAreaProps } from './types';

export type TouchableProps = Omit<PressAreaProps, 'dimTo' | 'accessibilityLabel' | 'aria-label'> &
  StyleProps<'flex' | 'size' | 'color' | 'spacing' | 'border' | 'position'> & {
    /** The spoken name: a key or a text, as in `Text`. Null where the texts inside say it all. */
    accessibilityLabel: string | null;
    /** The action is running: presses do nothing, but the button keeps the focus. */
    busy?: boolean;
    dimTo?: number;
  };

const splitStyleProps = stylePropsOf('flex', 'size', 'color', 'spacing', 'border', 'position');

/**
 * The base of everything that can be pressed. Its touch area is at least 44 points wide and high, even if it looks
 * smaller. Set `hitSlop` where two areas would overlap, and to 0 for large ones, which saves measuring them.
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
