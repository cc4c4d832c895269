/*
 * Builds the box and text styles of a field from its state. Each result is a list in which later
 * styles override earlier ones, so the order decides which state shows when several apply.
 */
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';

/**
 * The shadow adds 1 px around the 1 px border, so the line looks 2 px thick while the box keeps
 * its size and nothing around it moves.
 */
const ring = (color: string) => ({ borderColor: color, boxShadow: `0 0 0 1px ${color}` });

const useStyles = makeStyles(({ colors, components, input, fontSizes, fontWeights }) => ({
  box: {
    width: '100%',
    minHeight: 48,
    paddingVertical: space.t3,
    paddingHorizontal: space.t4,
    borderWidth: 1,
    borderRadius: radius.panel,
    borderColor: input.borderColor,
    backgroundColor: components.input.backgroundColor,
    outlineStyle: 'solid',
    outlineWidth: 0, // the ring shows the focus
  },
  focused: ring(colors.gray[800]),
  failed: { borderColor: input.borderErrorColor },
  failedFocused: ring(input.borderErrorColor),
  text: { ...fontWeights['400'], fontSize: fontSizes.md, color: colors.gray[800] },
  off: { backgroundColor: colors.gray[50] },
  disabled: { color: colors.gray[400] },
  readOnly: { color: colors.gray[600] },
}));

type FieldState = { focused?: boolean; failed?: boolean; disabled?: boolean; readOnly?: boolean };

/** The styles of the box and the text in everything that looks like a text field. */
export function useFrame({ focused, failed, disabled, readOnly }: FieldState) {
  const styles = useStyles();
  // A failed field in focus needs its own ring: `failed` alone would change the border but leave
  // the gray shadow of `focused`. For a text that is both disabled and read-only, the read-only
  // colour wins.
  return {
    box: [
      styles.box,
      disabled && styles.off,
      focused && styles.focused,
      failed && (focused ? styles.failedFocused : styles.failed),
    ],
    text: [styles.text, disabled && styles.disabled, readOnly && styles.readOnly],
  };
}
