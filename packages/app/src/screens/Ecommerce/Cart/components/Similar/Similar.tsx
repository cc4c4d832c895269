/*
 * Draws a line under a cart item with the current answer to a missing product, underlined as
 * something to press. The answer comes from the item itself, so the line changes with the cart's
 * data.
 */
import { StyleSheet } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import type { CartItem } from '~/rules/product';
import { space } from '~/theme/tokens';
import { useCartScreen } from '../../context';

/** Says what the store does if it doesn't have the item. A press opens the sheet to change that. */
export function Similar({ item }: { item: CartItem }) {
  // One sheet serves all the lines, so the pressed item has to be handed over for the sheet to
  // know which one it changes.
  const { onOpenMissingItem } = useCartScreen();
  return (
    <Touchable
      accessibilityLabel={null}
      aria-haspopup="dialog"
      onPress={() => onOpenMissingItem(item)}
      style={styles.line}
    >
      <Text fontSize="xs" color="gray.600">
        screen.cart.item_missing
      </Text>
      <Text fontSize="xs" fontWeight="600" color="gray.600" textDecoration="underline">
        {item.acceptSimilar ? 'screen.cart.similar_item' : 'screen.cart.cancel_item'}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignSelf: 'center', gap: space.t1, paddingVertical: space['t7/2'] },
});
