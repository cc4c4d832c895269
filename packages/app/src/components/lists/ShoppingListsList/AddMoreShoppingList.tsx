import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { mostLists } from '~/rules/shoppingLists';
import { PlusRow } from '../PlusRow';

interface AddMoreProps {
  /** How many lists there are. */
  count: number;
  onPress: () => void;
}

/** Stands below the lists and leads to the form for a new one. */
export const AddMoreShoppingList = ({ count, onPress }: AddMoreProps) => (
  <>
    {count > 0 && <Separator />}
    <PlusRow disabled={count >= mostLists} onPress={onPress} testID="addNewShoppingList">
      screen.shopping_lists.add_new_shopping_list
    </PlusRow>
  </>
);

/** Says above the lists why there can't be more. */
export const LimitReached = ({ count }: { count: number }) =>
  count >= mostLists && (
    <Text fontSize="xs" color="danger.color" my="t2">
      screen.shopping_lists.limit
    </Text>
  );
