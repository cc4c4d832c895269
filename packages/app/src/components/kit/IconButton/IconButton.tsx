/*
 * Draws an optional icon and an optional label in one pressable row. Without a variant, `active`
 * changes only their colours; the form variant adds a padded box whose background follows `active`
 * too. Fixed measures come from the static styles and the theme's backgrounds from a hook, and the
 * caller's `style` comes last, so it wins over both.
 */
import { StyleSheet } from 'react-native';
import type { ColorValue } from '~/theme/colors';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, type FontSize } from '~/theme/tokens';
import { AwesomeIcon, type IconName, type IconType } from '../AwesomeIcon/AwesomeIcon';
import { Text, type TextProps } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

/** The label is the spoken name; a button without one needs an `accessibilityLabel`. */
type Name =
  | { label: string; accessibilityLabel?: string }
  | { label?: undefined; accessibilityLabel: string };

/**
 * The spoken name is taken out of the touchable's props and comes back through the union, so the
 * compiler refuses a button with neither kind of name.
 */
type IconButtonProps = Omit<TouchableProps, 'children' | 'accessibilityLabel'> &
  Name & {
    iconName?: IconName;
    iconSize?: FontSize | number;
    iconType?: IconType;
    /**
     * Used only while the button isn't active; without it the icon takes `color`, then black.
     */
    iconColor?: ColorValue;
    /** Colour of the label, and of the icon without an `iconColor`. */
    color?: ColorValue;
    LabelProps?: Partial<TextProps>;
    /** "form" is a button in a box of its own. */
    variant?: 'form';
    active?: boolean;
  };

/**
 * `variant` must be destructured before `iconSize`, whose default reads it: "md" in a form box,
 * "xl" elsewhere.
 */
export function IconButton({
  label,
  accessibilityLabel,
  iconName,
  variant,
  iconSize = variant === 'form' ? 'md' : 'xl',
  iconType,
  iconColor,
  color,
  LabelProps,
  active = false,
  style,
  ...props
}: IconButtonProps) {
  // Called even without a variant, since hooks must run in the same order on each render.
  const form = useFormStyles();
  return (
    <Touchable
      {...props}
      accessibilityLabel={accessibilityLabel ?? label ?? ''}
      style={[styles.button, variant && [styles.form, active ? form.active : form.resting], style]}
    >
      {iconName ? (
        <AwesomeIcon
          icon={iconName}
          type={iconType}
          size={iconSize}
          color={active ? 'client.secondary.color' : (iconColor ?? color ?? 'black')}
        />
      ) : null}
      {label ? (
        <Text
          fontSize="md"
          fontWeight="600"
          ml="t1"
          color={active ? 'client.secondary.color' : color}
          {...LabelProps}
        >
          {label}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  form: {
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderRadius: radius.control,
    minWidth: 100,
  },
});

const useFormStyles = makeStyles(({ colors, components }) => ({
  resting: { backgroundColor: components.iconButton.variants.form.backgroundColor },
  active: { backgroundColor: colors.client.secondary.backgroundColor },
}));
