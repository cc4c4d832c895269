import { DropdownButton } from '~/components/kit/DropdownButton/DropdownButton';
import type { CartItem } from '~/rules/product';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useCartScreen } from '../../context';

/** What else can be done with a line, where the store offers anything. */
export function RowMenu({ item }: { item: CartItem }) {
  const { favoriteStore } = useConsumer();
  const { onOpenRemarkSheet } = useCartScreen();
  if (!favoriteStore?.itemsObservation) return null;
  return (
    <DropdownButton
      menuOptions={[
        {
          label: item.remarks ? 'screen.cart.edit_remark' : 'screen.cart.add_remark',
          onClick: () => onOpenRemarkSheet(item),
        },
      ]}
    />
  );
}
