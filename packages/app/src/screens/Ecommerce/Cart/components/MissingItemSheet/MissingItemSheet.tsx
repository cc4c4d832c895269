/*
 * Presents two radio options for the item that the cart screen remembers. A press on either closes
 * the sheet, and the cart is told only when the answer really changes.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { ListItem } from '~/components/kit/ListItem/ListItem';
import { radioMark } from '~/components/kit/ListItem/radioMark';
import { useCart } from '~/contexts/cart/CartProvider';
import { useCartScreen } from '../../context';

/** Asks what the store should do if it doesn't have an item. */
export function MissingItemSheet() {
  const { currentItem, showMissingItem, onCloseMissingItem } = useCartScreen();
  const { onToggleSimilar } = useCart();
  // An item without an answer, or no item at all, counts as cancelling.
  const acceptsSimilar = Boolean(currentItem?.acceptSimilar);

  // Builds the props that both options share, so that exactly one of them is checked.
  const option = (isSimilar: boolean) => ({
    role: 'radio' as const,
    actsAtOnce: true,
    needsLook: true,
    'aria-checked': isSimilar === acceptsSimilar,
    SuffixComponent: radioMark(isSimilar === acceptsSimilar),
    onPress() {
      // The call carries no target value, it only flips the current one. Without the comparison,
      // pressing the option that is already checked would switch to the other.
      if (currentItem && isSimilar !== acceptsSimilar) onToggleSimilar({ cartItemId: currentItem.id });
      onCloseMissingItem();
    },
  });

  return (
    <ContentSheet open={showMissingItem} onClose={onCloseMissingItem} title="screen.cart.item_missing">
      <Container role="radiogroup" gap="t2">
        <ListItem
          {...option(true)}
          title="screen.cart.similar_item"
          subtitle="screen.cart.similar_item_desc"
          testID="similar"
        />
        <ListItem
          {...option(false)}
          title="screen.cart.cancel_item"
          subtitle="screen.cart.cancel_item_desc"
          testID="remove"
        />
      </Container>
    </ContentSheet>
  );
}
