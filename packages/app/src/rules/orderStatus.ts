import type { CartDeliveryType, OrderStatus } from '~/graphql/enums';
import { translate } from '~/i18n/translate';
import { screens } from '~/theme/theme';

interface ToldOrder {
  orderStatus: OrderStatus;
  deliveryType?: CartDeliveryType | null;
}

/** How an order's state is told, wherever the order is listed or opened: the text and its colour. */
export const orderStatusOf = ({ orderStatus, deliveryType }: ToldOrder) => ({
  label: translate(
    `screen.order_history.${deliveryType === 'DELIVERY' ? 'delivery_status' : 'pickup_status'}.${orderStatus}`,
  ),
  color: screens.ordersHistory.statusColors[orderStatus],
});
