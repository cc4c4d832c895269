/*
 * Prepares a cart for tests through the app's shared client, without rendering screens. The steps
 * build on one another: the customer's first address is used for the delivery and to ask for the
 * schedule, whose ids then go into the chosen time. The `!` marks rely on the sample data, so a
 * missing entry ends in a `TypeError`.
 */
import { client } from '~/client/client';
import { SAVE_CART_DELIVERY_TYPE_MUTATION } from '~/graphql/cart/saveCartDeliveryType';
import { DELIVERY_SCHEDULE_QUERY } from '~/graphql/checkout/deliverySchedule';
import { ALL_PAYMENT_METHODS_QUERY } from '~/graphql/checkout/allPaymentMethods';
import { SAVE_CART_DELIVERY_SCHEDULE_MUTATION } from '~/graphql/checkout/saveCartDeliverySchedule';
import { SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION } from '~/graphql/checkout/saveCartOnlinePaymentMethod';
import { ME_QUERY } from '~/graphql/consumer/me';
import { putInCart } from './putInCart';

/** Takes the logged-in customer's cart through all steps of the checkout, up to the button that sends the order. */
export async function readyToOrder({ storeId = '101', payment = 'pix', hours = '08:00' } = {}) {
  await putInCart('queijo minas', 2, storeId);
  const { data: answer } = await client.query({ query: ME_QUERY });
  const addressId = answer!.me!.addresses[0].id;
  await client.mutate({
    mutation: SAVE_CART_DELIVERY_TYPE_MUTATION,
    variables: { storeId, deliveryType: 'DELIVERY', addressId },
  });

  const { data: schedule } = await client.query({
    query: DELIVERY_SCHEDULE_QUERY,
    variables: { storeId, addressId },
  });
  const [delivery] = schedule!.cartDeliverySchedule!.deliveries;
  // Index 3 is the fourth date offered, so the schedule needs at least four. `hours` must equal
  // the `fromTime` of one of its ranges exactly.
  const ranges = delivery.scheduleDates![3]!.scheduleTimeRanges!;
  await client.mutate({
    mutation: SAVE_CART_DELIVERY_SCHEDULE_MUTATION,
    variables: {
      storeId,
      addressId,
      deliveryScheduleItemId: delivery.id!,
      timeRangeId: ranges.find(({ fromTime }) => fromTime === hours)!.id,
    },
  });

  const { data: methods } = await client.query({ query: ALL_PAYMENT_METHODS_QUERY, variables: { storeId } });
  // `payment` is compared with the method's `name`, and an unknown one fails at `method.id` below.
  const method = methods!.cartOnlinePaymentMethods!.paymentMethods.find(({ name }) => name === payment)!;
  await client.mutate({
    mutation: SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION,
    variables: { storeId, paymentMethodId: method.id },
  });
}
