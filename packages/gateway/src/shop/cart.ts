import { randomUUID } from 'node:crypto';
import { largestQuantity } from '~/rules/largestQuantity';
import { unitPrice, variantPrice } from '~/rules/unitPrice';
import { cartTotals, roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import type { Consumer } from '../consumer';
import { forgottenBasket } from '../data/baskets';
import type { ShopCoupon } from '../data/coupons';
import { modelNamed, models } from '../data/models';
import type { Site } from '../data/stores';
import { siteIds } from '../sites';
import { findProduct, productAt, type Product } from './products';

export interface CartLine {
  id: string;
  modelId: string;
  /** The position of the chosen variant in the product's list. */
  variant: number;
  quantity: number;
  /** The unit price that the customer has seen. */
  price: number;
  acceptSimilar: boolean;
  remarks: string | null;
}

/** The day and hours of a delivery or pick-up, and their cost. */
export interface Slot {
  id: string;
  /** The id of the delivery option. A pick-up has none. */
  option?: string;
  date: string;
  from: string;
  to: string;
  fee: number;
  shippingType: string;
  shippingCost: number;
}

export type OnlineMethod = 'CREDIT_CARD' | 'DEBIT_CARD' | 'PIX' | 'PICPAY';

export type Payment =
  | { type: 'ONLINE'; method: OnlineMethod }
  | { type: 'UPON_DELIVERY'; method: string; changeFor: number };

/** Each customer has one cart. It belongs to one store, and moves when the customer changes stores. */
export interface Cart {
  site: Site | null;
  lines: CartLine[];
  coupon: ShopCoupon | null;
  deliveryType: 'DELIVERY' | 'PICK_UP' | null;
  addressId: string | null;
  slot: Slot | null;
  receiverName: string | null;
  payment: Payment | null;
  remarks: string | null;
  updatedAt: string;
}

export const emptyCart = ({ now }: Account): Cart => ({
  site: null,
  lines: [],
  coupon: null,
  deliveryType: null,
  addressId: null,
  slot: null,
  receiverName: null,
  payment: null,
  remarks: null,
  updatedAt: now().toISOString(),
});

const newLine = (modelId: string, quantity = 0, price = 0): CartLine => ({
  id: randomUUID(),
  modelId,
  variant: 0,
  quantity,
  price,
  acceptSimilar: false,
  remarks: null,
});

/** The cart at the start is empty, except for Célia. */
const firstCart = (account: Account, { id }: Consumer): Cart => ({
  ...emptyCart(account),
  ...(id === 'celia' && {
    site: account.sites[0],
    lines: forgottenBasket.map(([name, quantity, price]) => newLine(modelNamed(name).id, quantity, price)),
  }),
});

export const cartOf = (account: Account, consumer: Consumer): Cart => account.recordOf(consumer, firstCart);

const percentageOf = (product: Product, variant: number) => product.variants[variant]?.percentage ?? 100;

/**
 * A line as it would be in a store, perhaps with another quantity or price; null if the store doesn't have the product.
 */
function lineAt(account: Account, site: Site, line: CartLine) {
  const product = findProduct(account, site, line.modelId);
  if (!product || product.stock <= 0) return null;
  const quantity = Math.min(line.quantity, largestQuantity(product));
  return { ...line, quantity, price: unitPrice(product, quantity, percentageOf(product, line.variant)) };
}

/** The product of a line, even if the store doesn't sell it any more. */
export const productOf = (account: Account, site: Site, { modelId }: Pick<CartLine, 'modelId'>) =>
  productAt(
    account,
    site,
    models.find(({ id }) => id === modelId)!,
  );

type Terms = Pick<CartLine, 'price' | 'quantity'>;

/** Lists a product whose price or quantity differs from what the customer had; an unchanged one isn't listed. */
export function changeOf(product: Product, had: Terms, gets: Terms) {
  const updates = [];
  if (gets.price !== had.price)
    updates.push({ __typename: 'PriceCartItemUpdate', fromPrice: had.price, toPrice: gets.price });
  if (gets.quantity !== had.quantity)
    updates.push({
      __typename: 'QuantityCartItemUpdate',
      fromQuantity: had.quantity,
      toQuantity: gets.quantity,
    });
  return updates.length ? [{ __typename: 'UpdatedCartItemChange', product, updates }] : [];
}

/** What would change in the cart if it moved to this store. */
export function changesAt(account: Account, cart: Cart, site: Site) {
  return cart.lines.flatMap((line) => {
    const product = productOf(account, cart.site ?? site, line);
    const next = lineAt(account, site, line);
    return next ? changeOf(product, line, next) : [{ __typename: 'RemovedCartItemChange', product }];
  });
}

/** Moves the cart to a store: its prices apply, and products that it doesn't have are removed. */
export function moveCart(account: Account, cart: Cart, site: Site) {
  cart.lines = cart.lines.flatMap((line) => lineAt(account, site, line) ?? []);
  if (cart.site !== site) cart.slot = null;
  cart.site = site;
}

/** Sets the quantity of a product in the cart. */
export function setLine(
  account: Account,
  cart: Cart,
  { product, quantity, variant }: { product: Product; quantity: number; variant?: number },
): CartLine {
  const known = cart.lines.find(({ modelId }) => modelId === product.modelId);
  const line = known ?? newLine(product.modelId);
  line.variant = variant ?? line.variant;
  line.quantity = product.initialWeight ? Number(quantity.toFixed(3)) : Math.round(quantity);
  line.price = unitPrice(product, line.quantity, percentageOf(product, line.variant));
  if (!known) cart.lines.push(line);
  cart.updatedAt = account.now().toISOString();
  return line;
}

/** A line as the app gets it: with the regular price, and what the customer saves on it. */
export function showLine(account: Account, site: Site, line: CartLine) {
  const product = productOf(account, site, line);
  const regular = variantPrice(product.price, percentageOf(product, line.variant));
  const price = Math.max(regular, line.price);
  const discount = roundToCents(price - line.price);
  return { ...line, price, discount, product, variant: product.variants[line.variant] ?? null };
}

export function totalsOf(account: Account, cart: Cart, site: Site) {
  const lines = cart.lines.map((line) => showLine(account, site, line));
  const totals = cartTotals(lines, {
    ecommerceFee: site.serviceCharge,
    couponPercentage: cart.coupon?.percentage,
    couponAmount: cart.coupon?.amount,
    minimumCouponValue: cart.coupon?.minimum,
  });
  const shippingCost = cart.slot?.shippingCost ?? 0;
  const fee = cart.slot?.fee ?? 0;
  const total = roundToCents(totals.subTotal + fee);
  return {
    ...totals,
    ecommerceFee: site.serviceCharge,
    couponPercentage: cart.coupon?.percentage ?? 0,
    freeShippingCoupon: Boolean(cart.coupon?.freeShipping),
    shippingCost,
    fee,
    checkOutTotalValue: total,
    checkOutTotalValueWithShipping: roundToCents(total + (cart.coupon?.freeShipping ? 0 : shippingCost)),
  };
}

export function showCart(account: Account, consumer: Consumer, cart: Cart, site: Site) {
  const { fee, ...totals } = totalsOf(account, cart, site);
  const { slot, payment } = cart;
  const address = consumer.addresses.find(({ id }) => id === cart.addressId);
  return {
    ...totals,
    consumerId: consumer.id,
    storeId: siteIds(site).shop,
    cartItems: cart.lines.map((line) => showLine(account, site, line)),
    coupon: cart.coupon?.code ?? '',
    minimumCouponValue: cart.coupon?.minimum ?? 0,
    valueOfNonExistentProducts: 0,
    deliveryFee: cart.deliveryType === 'DELIVERY' ? fee : 0,
    pickUpFee: cart.deliveryType === 'PICK_UP' ? fee : 0,
    deliveryType: cart.deliveryType,
    deliveryAddress: address && { ...address, addressType: address.type, cityId: address.city.id },
    shippingType: slot?.shippingType,
    receiverName: cart.receiverName,
    scheduledDate: slot && `${slot.date}T00:00:00.000Z`,
    initialScheduledTime: slot?.from,
    finalScheduledTime: slot?.to,
    paymentType: payment?.type,
    onlinePaymentMethod: payment?.type === 'ONLINE' ? payment.method : null,
    uponDeliveryPaymentMethod: payment?.type === 'UPON_DELIVERY' ? payment.method : null,
    changeFor: payment?.type === 'UPON_DELIVERY' ? payment.changeFor : 0,
    remarks: cart.remarks,
    updatedAt: cart.updatedAt,
  };
}
