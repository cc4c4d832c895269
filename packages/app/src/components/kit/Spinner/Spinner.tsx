/*
 * Shows the platform's activity indicator in a theme colour: the label stands before the spread
 * props, so a caller can replace it, and the resolved colour after them.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { translate } from '~/i18n/translate';
import { resolveColor, type ColorValue } from '~/theme/colors';
import { useTheme } from '~/theme/ThemeContext';

type SpinnerProps = Omit<ActivityIndicatorProps, 'color'> & { color?: ColorValue };

export const Spinner = ({ color = 'client.primary.backgroundColor', ...props }: SpinnerProps) => (
  <ActivityIndicator
    aria-label={translate('accessibility.component.spinner')}
    {...props}
    color={resolveColor(useTheme().colors, color)}
  />
);
