import type { CartDeliveryType } from '~/graphql/enums';
import { translate } from '~/i18n/translate';
import { currency } from '~/utils/currency';
import { reachesMinimum } from './cartTotals';

/** How a store hands orders over, with the smallest value of the items for each. */
export type OfferedType = { deliveryType: CartDeliveryType; minPrice?: number | null } | null;

/** Why the items can't be ordered yet; nothing when they can. */
export function minimumOrderWarning(
  offered: readonly OfferedType[] | null | undefined,
  chosen: CartDeliveryType | null,
  value = 0,
): string | undefined {
  const offer = offered?.find((type) => type?.deliveryType === chosen);
  if (!offer) return translate('screen.cart.invalid_delivery_type');

  const minimum = offer.minPrice ?? 0;
  if (reachesMinimum(value, minimum)) return undefined;
  return translate('screen.cart.min_cart_total', {
    lack: currency(minimum - value),
    amount: currency(minimum),
  });
}
