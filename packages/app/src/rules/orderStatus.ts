/*
 * Looks up the label and the theme colour of an order's status: any delivery type but DELIVERY,
 * even a missing one, takes the pickup texts, and a null status has neither label nor colour.
 */
import type { CartDeliveryType, OrderStatus } from '~/graphql/enums';
import { translate } from '~/i18n/translate';
import { screens } from '~/theme/theme';

interface OrderState {
  orderStatus: OrderStatus | null;
  deliveryType?: CartDeliveryType | null;
}

/** The text and the colour of an order's status. */
export const orderStatusOf = ({ orderStatus, deliveryType }: OrderState) => ({
  label:
    orderStatus &&
    translate(
      `screen.order_history.${deliveryType === 'DELIVERY' ? 'delivery_status' : 'pickup_status'}.${orderStatus}`,
    ),
  color: orderStatus ? screens.ordersHistory.statusColors[orderStatus] : undefined,
});
