import type { Account } from '../account';
import { dayFrom, moment } from '../clock';
import type { Consumer } from '../consumer';
import { baskets } from '../data/baskets';
import { shopCoupons } from '../data/coupons';
import { modelNamed } from '../data/models';
import { emptyCart, setLine } from './cart';
import { orderOf, type Order } from './orders';
import { productAt } from './shelf';

/** One customer has bought every week since the summer; her last order is on its way. */
function sampleOrders(account: Account, consumer: Consumer): Order[] {
  if (consumer.id !== 'maria' || !account.retailer.shop) return [];
  const { now, sites } = account;
  const [site] = sites;
  return Array.from({ length: 13 }, (_, week) => {
    const cart = emptyCart(account);
    const basket = baskets[week % baskets.length];
    for (const [name, quantity] of basket)
      setLine(account, cart, { product: productAt(account, site, modelNamed(name)), quantity });
    const delivered = week % 4 !== 2;
    cart.addressId = consumer.addresses[0].id;
    cart.coupon = week % 3 ? null : shopCoupons[0];
    const slot = {
      id: 'past',
      date: dayFrom(now(), 1 - week * 7),
      from: '08:00',
      to: '10:00',
      fee: 0,
      shippingType: delivered ? 'Programada' : 'Retirada',
      shippingCost: delivered ? 11.9 : 0,
    };
    cart.slot = slot;
    return orderOf(account, consumer, cart, site, {
      id: String(48210 - week * 97),
      createdAt: moment(now(), -1 - week * 7, '18:32'),
      deliveryType: delivered ? 'DELIVERY' : 'PICK_UP',
      slot,
      payment:
        week % 4 === 1
          ? { offline: 'Dinheiro', change: 200 }
          : {
              online: week % 2 ? 'PIX' : 'CREDIT_CARD',
              ...(week % 2 ? {} : { card: { brand: 'Mastercard', lastDigits: '4821' } }),
            },
      status: week === 5 ? 'CANCELED' : undefined,
    });
  });
}

/** The newest first. */
export const ordersOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, sampleOrders);
