import { RemarkSheet } from '~/components/cart/RemarkSheet/RemarkSheet';
import { useCart } from '~/contexts/cart/CartProvider';
import { translate } from '~/i18n/translate';
import { useCartScreen } from '../../context';

/** A sheet for the remark on one item. The cart shows the remark at once and saves it in the background. */
export function CartRemarkSheet() {
  const { currentItem, showRemarkSheet, onCloseRemarkSheet } = useCartScreen();
  const { onSetItemRemarks } = useCart();
  return (
    <RemarkSheet
      // another item starts with its own remark
      key={currentItem?.product.id}
      isOpen={showRemarkSheet}
      onClose={onCloseRemarkSheet}
      remark={currentItem?.remarks}
      onSave={(remarks) => currentItem && onSetItemRemarks({ cartItemId: currentItem.id, remarks })}
      placeholder={translate('screen.cart.remark_placeholder')}
      longest={100}
      keepsDraft
    />
  );
}
