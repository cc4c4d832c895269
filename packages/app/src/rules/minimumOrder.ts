import type { CartDeliveryType } from '~/graphql/enums';
import { translate } from '~/i18n/translate';
import { currency } from '~/utils/currency';
import { reachesMinimum } from './cartTotals';

/** A delivery type that a store offers, with the minimum price of the items. */
export type OfferedType = { deliveryType: CartDeliveryType; minPrice?: number | null } | null;

/** Says why the customer can't order yet. Undefined if nothing is missing. */
export function minimumOrderWarning(
  offered: readonly OfferedType[],
  chosen: CartDeliveryType | null,
  value = 0,
): string | undefined {
  const offer = offered.find((type) => type?.deliveryType === chosen);
  if (!offer) return translate('screen.cart.invalid_delivery_type');

  const minimum = offer.minPrice ?? 0;
  if (reachesMinimum(value, minimum)) return undefined;
  return translate('screen.cart.min_cart_total', {
    lack: currency(minimum - value),
    amount: currency(minimum),
  });
}
