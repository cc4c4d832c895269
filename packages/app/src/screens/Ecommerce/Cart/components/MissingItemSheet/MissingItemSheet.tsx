import { AwesomeIcon } from '../../../../../components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew } from '../../../../../components/BottomSheetNew/BottomSheetNew';
import { Container } from '../../../../../components/Container/Container';
import { ListItem } from '../../../../../components/ListItem/ListItem';
import { useCart } from '../../../../../contexts/cart/CartProvider';
import { useCartScreen } from '../../context';

const Chosen = () => <AwesomeIcon icon="circle-dot" type="regular" size="2xl" />;
const NotChosen = () => <AwesomeIcon icon="circle" type="regular" size="2xl" />;

/** Where a customer says what becomes of an item that the store lacks. */
export function MissingItemSheet() {
  const { currentItem, showMissingItem, onCloseMissingItem } = useCartScreen();
  const { onToggleSimilar } = useCart();
  const acceptsSimilar = Boolean(currentItem?.acceptSimilar);

  const option = (isSimilar: boolean) => ({
    role: 'radio' as const,
    'aria-checked': isSimilar === acceptsSimilar,
    SuffixComponent: isSimilar === acceptsSimilar ? Chosen : NotChosen,
    onPress() {
      if (currentItem && isSimilar !== acceptsSimilar) onToggleSimilar({ cartItemId: currentItem.id });
      onCloseMissingItem();
    },
  });

  return (
    <BottomSheetNew open={showMissingItem} onClose={onCloseMissingItem} title="screen.cart.item_missing">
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
    </BottomSheetNew>
  );
}
