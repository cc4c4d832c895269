import { RefreshControl as PhoneControl, type RefreshControlProps } from 'react-native';
import { useTheme } from '~/theme/ThemeContext';

/** For a scroll view's `refreshControl`: pulling the view down loads its content again. */
export function RefreshControl(props: RefreshControlProps) {
  const { backgroundColor } = useTheme().colors.client.primary;
  return <PhoneControl colors={[backgroundColor]} tintColor={backgroundColor} {...props} />;
}
