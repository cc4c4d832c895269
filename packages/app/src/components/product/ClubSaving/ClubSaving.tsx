import type { CartItem } from '~/rules/product';
import { currency } from '~/utils/currency';
import { quantityLabel } from '~/rules/quantity';
import { clubSaleOf } from '~/rules/unitPrice';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Tooltip } from '~/components/kit/Tooltip/Tooltip';

interface ClubSavingProps {
  item: Pick<CartItem, 'product' | 'quantity'>;
  /** What the club's price takes off the line. */
  amount: number;
}

/** Explains a line's total to whom the club's price has made it smaller. */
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

/** Narrow enough to stand beside a total at the edge of a phone. */
const textWidth = 150;
