/*
 * Turns the customer's lists into rows, with a message in their place when there are none. The
 * parent owns the data and the actions: a row passes its whole list back through `onPress`, and
 * `menuOf` supplies its menu. The header and the footer both receive the number of lists.
 */
import { StyleSheet } from 'react-native';
import type { MenuOption } from '~/components/kit/DropdownButton/DropdownButton';
import { List } from '~/components/kit/List/List';
import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { space } from '~/theme/tokens';
import type { ListSummary } from '../types';
import { AddMoreShoppingList, LimitReached } from './AddMoreShoppingList';
import { ShoppingListItem } from './ShoppingListItem';

interface ShoppingListsListProps {
  lists: readonly ListSummary[];
  onPress: (list: ListSummary) => void;
  /**
   * Runs anew whenever `List` renders a row, so it should be cheap and free of side effects.
   */
  menuOf: (list: ListSummary) => MenuOption[];
  /** Opens the form for a new list. */
  onCreate: () => void;
  /**
   * Reaches `List` through the rest props, together with `isRefreshing`. A prop added here but not
   * destructured below would end up there too.
   */
  onRefresh: () => void;
  isRefreshing: boolean;
}

/** A customer's lists, each with a menu to rename or delete it. */
export const ShoppingListsList = ({
  lists,
  onPress,
  menuOf,
  onCreate,
  ...refreshing
}: ShoppingListsListProps) => (
  <List
    {...refreshing}
    data={lists}
    keyExtractor={({ id }) => id}
    renderItem={({ item, index }) => (
      <ShoppingListItem list={item} index={index} menuOptions={menuOf(item)} onPress={() => onPress(item)} />
    )}
    header={<LimitReached count={lists.length} />}
    empty={
      <NegativeScreen
        iconProps={{ icon: 'list', size: '8xl' }}
        title="screen.shopping_lists.empty_list.title"
        subtitle="screen.shopping_lists.empty_list.subtitle"
      />
    }
    footer={<AddMoreShoppingList count={lists.length} onPress={onCreate} />}
    contentContainerStyle={styles.content}
    testID="lists"
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: space.t2, paddingHorizontal: space.t4 },
});
