/*
 * Draws one row for a shopping list: its name, its number of items and a menu button, with a
 * separator above it unless it is the first. The notepad picture comes from a table that is filled
 * once, when the module loads. A cramped window gets no picture.
 */
import { StyleSheet, View } from 'react-native';
import { DropdownButton, type MenuOption } from '~/components/kit/DropdownButton/DropdownButton';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { Separator } from '~/components/kit/Separator/Separator';
import { useIsCramped } from '~/hooks/useIsCramped';
import { mostLines, Pad } from '~/resources/illustrations/Pad';
import { space } from '~/theme/tokens';
import type { ListSummary } from '../types';
import { itemCount } from './itemCount';

/**
 * A notepad picture for each number of lines. Made once, because a new component would mount anew at each rendering.
 */
const pads = Array.from({ length: mostLines + 1 }, (_, items) => () => (
  <View style={styles.pad}>
    <Pad items={items} />
  </View>
));

interface ShoppingListItemProps {
  list: ListSummary;
  /**
   * Counts from 0. Index 0 draws no separator and gets the test id `shoppingList_1`.
   */
  index: number;
  menuOptions: MenuOption[];
  onPress: () => void;
}

/**
 * `pads` has entries from 0 to `mostLines`, so `Math.min` keeps longer lists on the last picture,
 * and an empty list gets entry 0.
 */
export const ShoppingListItem = ({
  list: { name, items },
  index,
  menuOptions,
  onPress,
}: ShoppingListItemProps) => (
  <>
    {index > 0 && <Separator />}
    <ListItem
      raw
      title={name}
      subtitle={itemCount(items.length)}
      PrefixComponent={useIsCramped() ? undefined : pads[Math.min(items.length, mostLines)]}
      controlAfter={
        <View style={styles.menu}>
          <DropdownButton about={name} menuOptions={menuOptions} />
        </View>
      }
      onPress={onPress}
      py="t2"
      minHeight={88}
      testID={`shoppingList_${index + 1}`}
    />
  </>
);

/**
 * `pads` can refer to this constant further up because its functions run only at rendering, when
 * it is already set.
 */
const styles = StyleSheet.create({
  pad: { marginRight: space['t3/2'] },
  menu: { marginRight: -space.t2 },
});
