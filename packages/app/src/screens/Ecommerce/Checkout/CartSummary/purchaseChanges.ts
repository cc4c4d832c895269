import type { Cart } from '~/rules/product';
import { listedItem } from '~/components/order/ItemsList/listedItem';

/** What a customer checks an order by, and what decides it without being shown, such as the flat behind a street. */
const partsOf = (cart: Cart) => ({
  items: cart.cartItems.map((item) => JSON.stringify([item.product.id, listedItem(item)])).sort(),
  schedule: [
    cart.deliveryType,
    cart.shippingType,
    cart.scheduledDate,
    cart.initialScheduledTime,
    cart.finalScheduledTime,
  ],
  receiver: cart.receiverName,
  address: cart.deliveryType === 'DELIVERY' && cart.deliveryAddress,
  payment: [cart.paymentType, cart.onlinePaymentMethod, cart.uponDeliveryPaymentMethod, cart.changeFor],
  amounts: [
    cart.cartTotalValue,
    cart.ecommerceFeeValue,
    cart.deliveryType === 'DELIVERY' ? cart.deliveryFee : cart.pickUpFee,
    cart.shippingCost,
    cart.couponDiscountValue,
    cart.freeShippingCoupon,
    cart.checkOutTotalValueWithShipping,
  ],
});

type Part = keyof ReturnType<typeof partsOf>;

/** The parts in which a purchase isn't any more what the customer has read. */
export function purchaseChanges(read: Cart, current: Cart): Part[] {
  const [before, now] = [partsOf(read), partsOf(current)];
  return (Object.keys(now) as Part[]).filter(
    (part) => JSON.stringify(before[part]) !== JSON.stringify(now[part]),
  );
}
