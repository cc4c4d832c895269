/*
 * Builds the look of each kind of message from the theme: its colours, a border in the colour of
 * its text, and an icon.
 */
import { makeThemed } from '~/theme/ThemeContext';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';

/**
 * `SnackBar` takes out `icon` and passes all the rest to its view as style, so other keys added
 * here must be style properties.
 */
export const useSnackBarTheme = makeThemed(({ components: { snackBar } }) => ({
  success: {
    ...snackBar.success,
    borderColor: snackBar.success.color,
    icon: <AwesomeIcon icon="check" color="success.color" />,
  },
  warning: {
    ...snackBar.warning,
    borderColor: snackBar.warning.color,
    icon: <AwesomeIcon icon="circle-info" color="warning.color" />,
  },
  danger: {
    ...snackBar.danger,
    borderColor: snackBar.danger.color,
    icon: <AwesomeIcon icon="triangle-exclamation" color="danger.color" />,
  },
  info: {
    ...snackBar.info,
    borderColor: snackBar.info.color,
    icon: <AwesomeIcon icon="info-circle" color="info.color" />,
  },
}));

/**
 * Follows from the keys above, so a new entry there is at once a type that callers may pass.
 */
export type SnackBarType = keyof ReturnType<typeof useSnackBarTheme>;
