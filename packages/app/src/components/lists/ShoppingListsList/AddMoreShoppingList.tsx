import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { maxLists } from '~/rules/shoppingLists';
import { PlusRow } from '../PlusRow';

interface AddMoreProps {
  /** How many lists the customer has. */
  count: number;
  onPress: () => void;
}

/** The row below the lists that opens the form for a new one. */
export const AddMoreShoppingList = ({ count, onPress }: AddMoreProps) => (
  <>
    {count > 0 && <Separator />}
    <PlusRow disabled={count >= maxLists} onPress={onPress} testID="addNewShoppingList">
      screen.shopping_lists.add_new_shopping_list
    </PlusRow>
  </>
);

/** The note above the lists that says why the customer can't create more. */
export const LimitReached = ({ count }: { count: number }) =>
  count >= maxLists && (
    <Text fontSize="xs" color="danger.color" my="t2">
      screen.shopping_lists.limit
    </Text>
  );
