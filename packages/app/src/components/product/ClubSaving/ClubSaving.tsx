import type { CartItem } from '~/rules/product';
import { currency } from '~/utils/currency';
import { quantityLabel } from '~/rules/quantity';
import { clubSaleOf } from '~/rules/unitPrice';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Tooltip } from '~/components/kit/Tooltip/Tooltip';

interface ClubSavingProps {
  item: Pick<CartItem, 'product' | 'quantity'>;
  /** How much the club's price saves on this cart item. */
  amount: number;
}

/** A tooltip beside a cart item's subtotal that says how much the club's price saves. */
export function ClubSaving({ item: { product, quantity }, amount }: ClubSavingProps) {
  const clubSale = clubSaleOf(product);
  if (!clubSale || quantity < (clubSale.minimunQuantity ?? 0)) return null;
  return (
    <Tooltip.Root>
      <Tooltip.Trigger asChild>
        <AwesomeIcon icon="circle-info" size="sm" color="gray.600" />
      </Tooltip.Trigger>
      <Tooltip.Content>
        <Text
          fontSize="xs"
          fontWeight="500"
          textAlign="center"
          width={textWidth}
          i18nProps={{ discount: currency(amount), units: quantityLabel(quantity) }}
        >
          screen.product_details.club_sale.subtotal_text
        </Text>
      </Tooltip.Content>
    </Tooltip.Root>
  );
}

/** Narrow enough to fit on a phone beside a subtotal at the screen's edge. */
const textWidth = 150;
