import { StyleSheet } from 'react-native';
import { Text } from '../components/Text/Text';
import { Touchable } from '../components/Touchable/Touchable';
import type { MenuButton } from '../graphql/config/appMenuButtons';
import { space } from '../theme/tokens';
import { MenuIcon } from './MenuIcon';

type DrawerItemProps = Pick<MenuButton, 'title' | 'icon' | 'iconType'> & {
  testID: string;
  onPress: () => void;
};

export const DrawerItem = ({ title, icon, iconType, testID, onPress }: DrawerItemProps) => (
  <Touchable accessibilityLabel={title} testID={testID} onPress={onPress} style={styles.item}>
    <MenuIcon icon={icon} iconType={iconType} size="lg" pictureSize={16} />
    <Text colorScheme="MINIMAL" fontSize="md">
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t3,
    minHeight: 48,
    paddingHorizontal: space.t5,
  },
});
