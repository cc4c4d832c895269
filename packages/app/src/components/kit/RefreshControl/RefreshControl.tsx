import { RefreshControl as PhoneControl, type RefreshControlProps } from 'react-native';
import { useTheme } from '~/theme/ThemeContext';

/** Lets a scroll view be pulled down to load its content again: it goes into its `refreshControl`. */
export function RefreshControl(props: RefreshControlProps) {
  const { backgroundColor } = useTheme().colors.client.primary;
  return <PhoneControl colors={[backgroundColor]} tintColor={backgroundColor} {...props} />;
}
