/*
 * Defines what an order stores, makes one from a cart, and shows it to the app. orderOf copies
 * names, prices and totals out of the cart, so that the order stands on its own. The status is
 * usually not stored: statusOf derives it from the clock, the slot and the payment each time, so
 * an order moves on without any job that updates it. showOrder combines the stored copy, the
 * derived status and the product's current stock and slug.
 */
import type { Account } from '../account';
import type { Consumer } from '../consumer';
import type { Site } from '../data/stores';
import { siteIds } from '../sites';
import { productOf, showLine, totalsOf, type Cart, type OnlineMethod, type Slot } from './cart';
import { pixCode, qrPicture } from './pix';

/**
 * A paid order normally goes from AWAITING_SEPARATION through IN_SEPARATION, PACKED and
 * OUT_FOR_DELIVERY to DELIVERED. UNDER_ANALYSIS, DENIED and REFUNDED never follow from the time,
 * so they only appear if they are set on the order.
 */
type Status =
  | 'AWAITING_PAYMENT'
  | 'AWAITING_SEPARATION'
  | 'CANCELED'
  | 'DELIVERED'
  | 'DENIED'
  | 'IN_SEPARATION'
  | 'OUT_FOR_DELIVERY'
  | 'PACKED'
  | 'REFUNDED'
  | 'UNDER_ANALYSIS';

/**
 * A copy of a cart line together with the product's data at the time of the order. The stock and
 * the slug aren't in it, as showOrder looks them up anew.
 */
interface OrderLine {
  id: string;
  modelId: string;
  productId: string;
  name: string;
  image: string;
  quantity: number;
  price: number;
  weighable: boolean;
  /**
   * The variant's name, not its id; null if the line has none.
   */
  variant: string | null;
  acceptSimilar: boolean;
  remarks: string | null;
}

export interface Order {
  id: string;
  site: Site;
  createdAt: string;
  lines: OrderLine[];
  deliveryType: 'DELIVERY' | 'PICK_UP';
  address: string;
  /**
   * Besides being shown, its date and hours drive statusOf.
   */
  slot: Slot;
  receiverName: string | null;
  remarks: string | null;
  receiptDocumentNo: string | null;
  payment:
    | { online: OnlineMethod; card?: { brand: string; lastDigits: string } }
    | { offline: string; change: number };
  /**
   * This and the amounts below are taken from the cart's totals once. Showing the order doesn't
   * calculate them again.
   */
  value: number;
  fee: number;
  coupon: { name: string; value: number; shippingFree: boolean } | null;
  /**
   * Zero if the coupon gives free shipping, even though the slot still holds the option's normal
   * price.
   */
  shippingCost: number;
  total: number;
  /** The store has postponed the order. */
  rescheduled?: boolean;
  /** When the customer paid on the page of a payment service. */
  paidAt?: string;
  /** Set if the status doesn't follow from the time: for a cancelled order, or one that a test has changed. */
  status?: Status;
}

const minute = 60 * 1000;
/** The sample bank counts every Pix order as paid after this time. */
const pixDelay = minute / 4;
/**
 * Orders with one of these statuses are no longer active for the app.
 */
const finished: Status[] = ['DELIVERED', 'CANCELED', 'DENIED', 'REFUNDED'];

/**
 * Payment at the door never holds an order up, so it counts as paid, as do cards, which are
 * checked before the order is made. PicPay needs the press on its page, and Pix counts as paid
 * once the order is 15 seconds old.
 */
function isPaid({ payment, paidAt }: Order, age: number): boolean {
  if (!('online' in payment)) return true;
  if (payment.online === 'PICPAY') return Boolean(paidAt);
  return payment.online !== 'PIX' || age >= pixDelay;
}

/** The status follows from the time: an order is packed before its slot, and delivered within it. */
export function statusOf(order: Order, now: Date): Status {
  const { status, createdAt, slot, deliveryType } = order;
  // A fixed status wins over both the time and the payment.
  if (status) return status;
  const age = now.getTime() - new Date(createdAt).getTime();
  // The slot's hours are local to the store, at UTC-3. The explicit offset keeps the result
  // independent of the server's time zone.
  const start = new Date(`${slot.date}T${slot.from}:00-03:00`).getTime();
  const end = new Date(`${slot.date}T${slot.to}:00-03:00`).getTime();
  // Must come before the checks of the slot, or an unpaid order would end up as delivered. Once
  // the slot starts, waiting for the payment is over.
  if (!isPaid(order, age)) return now.getTime() < start ? 'AWAITING_PAYMENT' : 'CANCELED';
  if (now.getTime() >= end) return 'DELIVERED';
  // An order for pick-up stays packed during its slot, as it waits at the counter.
  if (now.getTime() >= start) return deliveryType === 'DELIVERY' ? 'OUT_FOR_DELIVERY' : 'PACKED';
  if (now.getTime() >= start - 30 * minute) return 'PACKED';
  // Take a paid order placed at 09:00 for 14:00 to 16:00 that day: it awaits separation until
  // 09:05, is in separation until 13:30, then packed, out for delivery from 14:00 and delivered
  // from 16:00.
  return age < 5 * minute ? 'AWAITING_SEPARATION' : 'IN_SEPARATION';
}

const inProgress = (order: Order, now: Date) => !finished.includes(statusOf(order, now));

/**
 * The caller supplies what the cart can't settle. The slot and the delivery type are taken from
 * here, not from the cart.
 */
interface OrderDetails extends Pick<Order, 'id' | 'createdAt' | 'slot' | 'payment' | 'deliveryType'> {
  receiptDocumentNo?: string | null;
  status?: Status;
}

/** Makes an order from the cart. It keeps the current prices, even if they change later. */
export function orderOf(
  account: Account,
  { addresses, name }: Consumer,
  cart: Cart,
  site: Site,
  { receiptDocumentNo = null, ...details }: OrderDetails,
): Order {
  // Reads the cart as it is now, so the caller may only empty it afterwards.
  const totals = totalsOf(account, cart, site);
  // The address is stored as text, so later changes to the customer's addresses don't reach the
  // order. If none matches, as may happen with pick-up, the text is empty.
  const address = addresses.find(({ id }) => id === cart.addressId);
  return {
    ...details,
    site,
    receiptDocumentNo,
    lines: cart.lines.map((line) => {
      const { product, variant } = showLine(account, site, line);
      return {
        ...line,
        variant: variant?.name ?? null,
        productId: product.id,
        name: product.name,
        image: product.image,
        weighable: Boolean(product.initialWeight),
      };
    }),
    address: address ? `${address.street}, ${address.number}, ${address.neighborhood}` : '',
    receiverName: cart.receiverName ?? name,
    remarks: cart.remarks,
    value: totals.cartTotalValue,
    fee: totals.ecommerceFeeValue,
    coupon: cart.coupon && {
      name: cart.coupon.code,
      value: totals.couponDiscountValue,
      shippingFree: totals.freeShippingCoupon,
    },
    shippingCost: totals.freeShippingCoupon ? 0 : totals.shippingCost,
    total: totals.checkOutTotalValueWithShipping,
  };
}

/** The page where the customer pays. */
const paymentPath = (account: Account, { id }: Order) => `/pages/picpay/${account.id}/${id}`;

/**
 * A weighable line of 1.5 shows "1,5 kg"; others show their variant, which may be null.
 */
const portionOf = ({ weighable, quantity, variant }: OrderLine) =>
  weighable ? `${String(quantity).replace('.', ',')} kg` : variant;

/**
 * Uses one moment for the status and the active flag, so they can't disagree. In the number of
 * items, a weighable line counts as one whatever its weight: 3 packs and 0.5 kg make 4.
 */
export function showOrder(account: Account, order: Order) {
  const now = account.now();
  const orderStatus = statusOf(order, now);
  const pendingPayment = orderStatus === 'AWAITING_PAYMENT';
  const { site, payment, slot } = order;
  // Not stored, because the same order id and total give the same code each time.
  const code =
    'online' in payment && payment.online === 'PIX' ? pixCode(account.retailer, order.id, order.total) : null;
  return {
    id: order.id,
    orderStatus,
    store: { id: siteIds(site).store, name: site.name },
    active: inProgress(order, now),
    pendingPayment,
    rescheduled: Boolean(order.rescheduled),
    offlinePayment: 'offline' in payment ? { payment: payment.offline, change: payment.change } : null,
    onlinePayment:
      'online' in payment
        ? {
            payment: payment.online,
            redirectUrl: pendingPayment && payment.online === 'PICPAY' ? paymentPath(account, order) : null,
            copyAndPasteLink: code,
            // A function, so the picture is only drawn when it is asked for. Without a Pix code it
            // gives null.
            qrcode: () => code && qrPicture(code),
            cardBrand: payment.card?.brand,
            cardNumber: payment.card && `**** **** **** ${payment.card.lastDigits}`,
          }
        : null,
    createdDate: order.createdAt,
    scheduledDate: `${slot.date}T00:00:00.000Z`,
    initialScheduledTime: `${slot.from}:00`,
    finalScheduledTime: `${slot.to}:00`,
    deliveryType: order.deliveryType,
    shippingType: slot.shippingType,
    shippingCost: order.shippingCost,
    scheduleCost: slot.fee,
    fee: order.fee,
    address: order.address,
    receiverName: order.receiverName,
    receiptDocumentNo: order.receiptDocumentNo,
    remarks: order.remarks,
    remarksTotalValue: 0,
    orderItems: order.lines.map((line, index) => ({
      ...line,
      id: String(index + 1), // each order has these ids
      variantDescription: portionOf(line),
      orderItemRemarks: line.remarks,
      product: {
        id: line.productId,
        image: line.image,
        weighable: line.weighable,
        stock: productOf(account, site, line).stock,
        slug: productOf(account, site, line).slug,
      },
    })),
    quantityItems: order.lines.reduce((sum, line) => sum + (line.weighable ? 1 : line.quantity), 0),
    valueOfItemsBeforeSeparation: order.value,
    valueOfItemsAfterSeparation: ['PACKED', 'OUT_FOR_DELIVERY', 'DELIVERED'].includes(orderStatus)
      ? order.value
      : null,
    couponDiscount: order.coupon,
    orderTotalValue: order.total,
  };
}
