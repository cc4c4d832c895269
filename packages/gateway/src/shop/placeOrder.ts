/*
 * Turns a customer's cart into an order. First checkCart and then pay can refuse by throwing, and
 * nothing in the history, the sales or the cart changes until both have passed. After that, the
 * order goes to the front of the customer's history, its quantities count as sold, the cart is
 * emptied and the customer gets a message.
 */
import { randomUUID } from 'node:crypto';
import { reachesMinimum } from '~/rules/cartTotals';
import { currency } from '~/utils/currency';
import type { Account } from '../account';
import type { Consumer } from '../consumer';
import type { Site } from '../data/stores';
import { refuse } from '../errors';
import { cardsOf, describeCard, refusalOf, showCard, type TypedCard } from './cards';
import { changesAt, emptyCart, totalsOf, type Cart } from './cart';
import { findSlot, servesAddress } from './delivery';
import { ordersOf } from './orderHistory';
import { orderOf, type Order } from './orders';

/** A refusal that sends the customer back to a step of the checkout. */
const goBack = (message: string, step: 'CART' | 'PAYMENT' | 'SCHEDULE_DELIVERY') =>
  refuse(message, { exception: { code: `ORDER_RETURN_TO_${step}` } });

/**
 * The first problem found decides the step to which the customer returns, so problems of the cart
 * come before those of the slot.
 */
function checkCart(account: Account, consumer: Consumer, cart: Cart, site: Site) {
  if (!cart.lines.length) throw goBack('Seu carrinho está vazio', 'CART');
  if (changesAt(account, cart, site).length) throw goBack('Seu carrinho mudou. Confira os produtos', 'CART');
  const { deliveryType } = cart;
  const address = consumer.addresses.find(({ id }) => id === cart.addressId);
  if (!deliveryType || (deliveryType === 'DELIVERY' && !servesAddress(site, address)))
    throw goBack('Esta loja não entrega no seu endereço', 'CART');
  const smallest = site.smallestOrder[deliveryType];
  // Only the value of the goods counts towards the minimum of the chosen delivery type.
  if (!reachesMinimum(totalsOf(account, cart, site).cartTotalValue, smallest))
    throw goBack(`A compra mínima é de ${currency(smallest)}`, 'CART');
  // Looks the slot up again, because it may have filled up or passed since the customer chose it.
  // A cart without a slot gets the same refusal.
  const slot = cart.slot && findSlot(account, site, cart.slot.id, cart.slot.option);
  if (!slot) throw goBack('Este horário não está mais disponível', 'SCHEDULE_DELIVERY');
  return { deliveryType, slot };
}

/**
 * The card is either typed in or a saved one named by its id. If both are sent, the typed one is
 * used.
 */
export interface OrderRequest {
  storeId: string;
  card?: TypedCard | null;
  tokenizedCard?: { id: string; securityCode: string } | null;
  receiptDocumentNo?: string | null;
}

/** Checks the payment, and returns what the order stores of it: of a card, only the brand and the last digits. */
function pay(
  account: Account,
  consumer: Consumer,
  { payment }: Cart,
  { card, tokenizedCard }: OrderRequest,
): Order['payment'] {
  if (!payment) throw goBack('Escolha como quer pagar', 'PAYMENT');
  if (payment.type === 'UPON_DELIVERY') return { offline: payment.method, change: payment.changeFor };
  if (payment.method !== 'CREDIT_CARD' && payment.method !== 'DEBIT_CARD') return { online: payment.method };
  // Searches only this customer's own cards. Without a tokenizedCard the id is undefined and
  // nothing matches.
  const saved = cardsOf(account, consumer).find(({ id }) => id === tokenizedCard?.id);
  if (!card && !saved) throw goBack('Informe os dados do cartão', 'PAYMENT');
  // The sample bank refuses a saved card if its security code is 999; a typed card has its own
  // checks.
  const refusal = card
    ? refusalOf(account, card)
    : tokenizedCard?.securityCode === '999' && 'O banco recusou este cartão';
  // only with a code does the app lead the customer back to the payment
  if (refusal) throw refuse(refusal, { exception: { code: 'CARD_REFUSED' } });
  // The check above guarantees a saved card if none was typed.
  const used = card ? describeCard(card) : saved!;
  return { online: payment.method, card: { brand: showCard(used).brand, lastDigits: used.lastDigits } };
}

/** Turns the cart into an order, or refuses if something is missing. */
export function placeOrder(
  account: Account,
  consumer: Consumer,
  cart: Cart,
  site: Site,
  request: OrderRequest,
): Order {
  const { deliveryType, slot } = checkCart(account, consumer, cart, site);
  // The number is taken before pay runs, so a refused payment leaves a gap in the numbers.
  const order = orderOf(account, consumer, cart, site, {
    id: String(account.nextOrder++),
    createdAt: account.now().toISOString(),
    deliveryType,
    slot,
    payment: pay(account, consumer, cart, request),
    receiptDocumentNo: request.receiptDocumentNo,
  });
  ordersOf(account, consumer).unshift(order);
  // Adds to earlier sales, so two lines of the same product, with 2 and 3 units, raise its count
  // by 5.
  for (const { productId, quantity } of order.lines)
    account.sold.set(productId, (account.sold.get(productId) ?? 0) + quantity);
  // Changes the cart object in place, since others may hold it. The store, the delivery type and
  // the address stay for the next purchase.
  Object.assign(cart, { ...emptyCart(account), site, deliveryType, addressId: cart.addressId });
  consumer.messages.unshift({
    id: randomUUID(),
    title: 'Recebemos sua compra',
    body: `O pedido #${order.id} já está com a loja ${site.name}.`,
    read: false,
    createdAt: order.createdAt,
    action: { __typename: 'ActionViewOrder', orderId: order.id },
  });
  return order;
}
