/*
 * Draws an info icon for a cart line whose tooltip puts the given amount, formatted as currency,
 * and the item's quantity into one translated sentence.
 */
import { Text } from '../../../../../components/Text/Text';
import { Tooltip } from '../../../../../components/Tooltip/Tooltip';
import type { CartItem } from '../../../../../contexts/cart/product';
import { currency } from '../../../../../utils/currency';

/** Explains a line's total to whom the club's price has made it smaller. */
export function ClubSaving({ item: { product, quantity }, amount }: { item: CartItem; amount: number }) {
  const { clubSale, wholesale } = product;
  // With a minimum of 3, a quantity of 2 shows nothing and 3 shows the icon. Without a minimum the
  // quantity is no obstacle, but a filled wholesale list still hides it.
  if (!clubSale || wholesale?.length || quantity < (clubSale.minimunQuantity ?? 0)) return null;
  return (
    <Tooltip.Root>
      <Tooltip.Trigger iconName="circle-info" size="sm" />
      <Tooltip.Content>
        <Text fontSize="xs" fontWeight="500" i18nProps={{ discount: currency(amount), units: quantity }}>
          screen.product_details.club_sale.subtotal_text
        </Text>
      </Tooltip.Content>
    </Tooltip.Root>
  );
}
