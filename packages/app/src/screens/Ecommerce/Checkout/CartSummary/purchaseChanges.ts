import type { Cart } from '~/rules/product';
import { listedItem } from '~/components/order/ItemsList/listedItem';

/** What the customer has to agree to, including data that the summary doesn't show, such as the flat of an address. */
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

/** Returns the parts of a purchase that have changed since the customer has read it. */
export function purchaseChanges(read: Cart, current: Cart): Part[] {
  const [before, now] = [partsOf(read), partsOf(current)];
  return (Object.keys(now) as Part[]).filter(
    (part) => JSON.stringify(before[part]) !== JSON.stringify(now[part]),
  );
}
