import { View } from 'react-native';
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { Icons } from '~/resources/icons/Icons';
import { useColorScheme, type ColorSchemeProps } from '~/theme/colorScheme';
import type { FontSize } from '~/theme/tokens';

type MenuIconProps = Pick<MenuButton, 'icon' | 'iconType'> & {
  colorScheme?: ColorSchemeProps['colorScheme'];
  size: FontSize;
  /** Size of the app's own pictures. They look larger than the font's icons, because they have no margin. */
  pictureSize: number;
};

/** Shows an icon that the server names: one of the app's own pictures, or one of the icon font. */
export function MenuIcon({ icon, iconType, colorScheme = 'MINIMAL', size, pictureSize }: MenuIconProps) {
  const { composeClientColors } = useColorScheme();
  if (iconType !== 'INTERNAL') {
    return <AwesomeIcon icon={icon as IconName} size={size} colorScheme={colorScheme} />;
  }
  const Picture = icon && Icons[icon];
  return (
    <View aria-hidden>
      {Picture && <Picture size={pictureSize} color={composeClientColors({ colorScheme })?.color} />}
    </View>
  );
}
