/*
 * Checks the label and the colour of an order's status for delivery and pickup, then goes through
 * all statuses in search of one without a text.
 */
import { OrderStatus, type CartDeliveryType } from '~/graphql/enums';
import { orderStatusOf } from './orderStatus';

// A null delivery type is expected to give the pickup text.
test.each<[OrderStatus, CartDeliveryType | null, label: string, color: string]>([
  ['PACKED', 'DELIVERY', 'Separado', 'success.color'],
  ['PACKED', 'PICK_UP', 'Pronto para retirada', 'success.color'],
  ['OUT_FOR_DELIVERY', 'DELIVERY', 'Em rota de entrega', 'success.color'],
  ['OUT_FOR_DELIVERY', null, 'Pronto para retirada', 'success.color'],
  ['AWAITING_PAYMENT', 'DELIVERY', 'Pagamento pendente', 'warning.color'],
  ['CANCELED', 'PICK_UP', 'Cancelado', 'danger.color'],
  ['REFUNDED', 'DELIVERY', 'Devolvido', 'success.color'],
])('%s, handed over by %s', (orderStatus, deliveryType, label, color) => {
  expect(orderStatusOf({ orderStatus, deliveryType })).toEqual({ label, color });
});

test('every status has a text', () => {
  // The text keys contain underscores, as in "order_history", so a key that turns up in place of
  // its text fails here.
  for (const orderStatus of Object.values(OrderStatus))
    for (const deliveryType of ['DELIVERY', 'PICK_UP'] as const)
      expect(orderStatusOf({ orderStatus, deliveryType }).label).not.toMatch(/_/);
});
