/*
 * Draws one row of the side menu, an icon with an optional dot and a title, and reports a press to
 * its owner.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { MenuButton } from '~/graphql/config/appMenuButtons';
import { space } from '~/theme/tokens';
import { MenuIcon } from './MenuIcon';
import { UnreadDot } from './UnreadDot';

/**
 * Both go to `MenuIcon` unchanged. With the type `INTERNAL` the picture size of 16 applies, with
 * any other the font size `lg`.
 */
type DrawerItemProps = Pick<MenuButton, 'icon' | 'iconType'> & {
  /**
   * Serves as the visible text and as the label for screen readers.
   */
  title: string;
  hasDot?: boolean;
  testID: string;
  needsLook?: boolean;
  onPress: () => void;
};

export const DrawerItem = ({
  title,
  icon,
  iconType,
  hasDot,
  testID,
  needsLook,
  onPress,
}: DrawerItemProps) => (
  <Touchable
    accessibilityLabel={title}
    testID={testID}
    hitSlop={0}
    needsLook={needsLook}
    onPress={onPress}
    style={styles.item}
  >
    <View style={styles.icon}>
      <MenuIcon icon={icon} iconType={iconType} size="lg" pictureSize={16} />
      {hasDot && <UnreadDot top={2} left={20} />}
    </View>
    <Text colorScheme="MINIMAL" fontSize="md" flex={1}>
      {title}
    </Text>
  </Touchable>
);

/**
 * The icon's box is 24 wide whatever it holds, so the titles of all rows start at the same place.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.t3,
    minHeight: 48,
    paddingVertical: space.t2,
    paddingLeft: space.t5,
    paddingRight: space.t3,
  },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
