/*
 * Draws a button that opens a sheet with the customer's shopping lists for one product model. The
 * lists are queried as soon as the button mounts, because its icon and label depend on whether the
 * model is on one of them already. Whether the sheet is open is the only state kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Button } from '~/components/kit/Button/Button';
import { Text } from '~/components/kit/Text/Text';
import { ShoppingListsBottomSheet } from '~/components/lists/ListChooser/ShoppingListsBottomSheet';
import { useShoppingListsQuery } from '~/graphql/lists/shoppingLists';
import { listsWith } from '~/rules/shoppingLists';
import { space } from '~/theme/tokens';

/** A button that opens the customer's shopping lists, to put the product on them. */
export function AddToShoppingList({ modelId }: { modelId?: string | null }) {
  const [isOpen, setOpen] = useState(false);
  const { data } = useShoppingListsQuery();
  // Without a model the array is empty, for the check below as well as for the sheet.
  const models = modelId ? [modelId] : [];
  const isOnAList = listsWith(data?.shoppingLists ?? [], models).length > 0;
  // This is a translation key, used both as the visible text and as the accessibility label, so
  // the two can't differ. Until the lists have loaded they count as empty.
  const label = `screen.shopping_lists.${isOnAList ? 'add_to_new_lists' : 'add_to_list'}`;
  return (
    <>
      <Button
        variant="cancel"
        mb="t3"
        accessibilityLabel={label}
        testID="add_to_list"
        onPress={() => setOpen(true)}
      >
        <View style={styles.content}>
          <AwesomeIcon icon={isOnAList ? 'list-check' : 'list'} size="md" color="gray.500" />
          <Text fontSize="md" fontWeight="500" color="gray.500">
            {label}
          </Text>
        </View>
      </Button>
      <ShoppingListsBottomSheet modelIds={models} isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.t2 },
});
