/*
 * Builds the options of a cart row's menu and passes the row's item to the screen's shared state,
 * which opens the matching sheet.
 */
import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import type { CartItem } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCartScreen } from '../../context';

/** The menu of a cart row, for the shopping lists and the remark. */
export function RowMenu({ item }: { item: CartItem }) {
  // With no favourite store yet, itemsObservation reads as undefined, so the remark option is
  // hidden and only the shopping list one is left.
  const { favoriteStore } = useConsumer();
  const { onOpenLists, onOpenRemarkSheet } = useCartScreen();
  return (
    <DropdownButton
      about={item.product.name}
      menuOptions={[
        { label: 'screen.cart.add_to_shop_list', onClick: () => onOpenLists(item) },
        {
          label: item.remarks ? 'screen.cart.edit_remark' : 'screen.cart.add_remark',
          onClick: () => onOpenRemarkSheet(item),
          hideOption: !favoriteStore?.itemsObservation,
        },
      ]}
    />
  );
}
