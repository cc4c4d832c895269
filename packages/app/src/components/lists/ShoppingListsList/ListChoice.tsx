/*
 * Shows lists as rows with check boxes, below a row that ticks or clears them all. It keeps no
 * choice of its own: each press hands a complete new array of ids to the caller, whose next
 * `checkedLists` changes the rows. The limit note and the row for a new list are header and footer
 * of the same `FlatList`, so they scroll with the rows.
 */
import { useWindowDimensions } from 'react-native';
import { FlatList } from '~/components/kit/BottomSheet/lists';
import { Separator } from '~/components/kit/Separator/Separator';
import { translate } from '~/i18n/translate';
import { TickRow } from '../TickRow';
import type { ListSummary } from '../types';
import { AddMoreShoppingList, LimitReached } from './AddMoreShoppingList';
import { itemCount } from './itemCount';

interface ListChoiceProps {
  lists: readonly ListSummary[];
  /** The ids of the ticked lists. */
  checkedLists: readonly string[];
  onChangeCheckedsLists: (ids: string[]) => void;
  /** Opens the form for a new list. Without it, no new list is offered. */
  onCreate?: () => void;
}

/** A customer's lists in a sheet, each with a check box. */
export function ListChoice({ lists, checkedLists, onChangeCheckedsLists, onCreate }: ListChoiceProps) {
  const { height } = useWindowDimensions();
  const all = translate('screen.shopping_lists.all');
  // Compares only the counts, so `checkedLists` must hold ids of these lists, each once.
  const areAllChecked = checkedLists.length === lists.length;
  // Builds a new array and leaves the prop as it is. With a and b ticked, toggling a gives [b],
  // and toggling it again gives [b, a].
  const toggle = (id: string) =>
    onChangeCheckedsLists(
      checkedLists.includes(id) ? checkedLists.filter((one) => one !== id) : [...checkedLists, id],
    );
  return (
    <FlatList
      data={lists}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, name, items }, index }) => (
        <TickRow
          name={name}
          title={name}
          subtitle={itemCount(items.length)}
          isChecked={checkedLists.includes(id)}
          onToggle={() => toggle(id)}
          testID={`select-${index}`}
          rowTestID={`shoppingList_${index + 1}`}
        />
      )}
      ListHeaderComponent={
        <>
          <LimitReached count={lists.length} />
          <TickRow
            name={all}
            title={all}
            isChecked={areAllChecked}
            onToggle={() => onChangeCheckedsLists(areAllChecked ? [] : lists.map(({ id }) => id))}
            testID="select-all"
          />
          <Separator />
        </>
      }
      ItemSeparatorComponent={Separator}
      ListFooterComponent={onCreate && <AddMoreShoppingList count={lists.length} onPress={onCreate} />}
      showsVerticalScrollIndicator={false}
      style={{ maxHeight: height * 0.6 }}
    />
  );
}
