import { randomUUID } from 'node:crypto';
import type { Account } from '../account';
import type { Resolvers } from '../call';
import { cardsOf, describeCard, refusalOf, type TypedCard } from '../cards';
import { changesAt, emptyCart, showLine, totalsOf, type Cart } from '../cart';
import type { Consumer } from '../consumer';
import { models } from '../data/models';
import { offlineMethods, onlineMethods } from '../data/payment';
import type { Site } from '../data/stores';
import { deliveryOptions, findSlot, pickUpDates, servesAddress, smallestOrder } from '../delivery';
import { notFound, refuse } from '../errors';
import { orderOf, type Order } from '../orders';
import { siteIds } from '../sites';
import { cartIn } from './cart';
import { ordersOf } from './orders';

const success = { message: 'success' };
const methodId = (site: Site, key: string) => `${siteIds(site).store}-${key.toLowerCase()}`;

/** Tells the app to which step the customer has to go back. */
const goBack = (message: string, step: 'CART' | 'PAYMENT' | 'SCHEDULE_DELIVERY') =>
  refuse(message, { exception: { code: `ORDER_RETURN_TO_${step}` } });

function checkCart(account: Account, consumer: Consumer, cart: Cart, site: Site) {
  if (!cart.lines.length) throw goBack('Seu carrinho está vazio', 'CART');
  if (changesAt(account, cart, site).length) throw goBack('Seu carrinho mudou. Confira os produtos', 'CART');
  const { deliveryType } = cart;
  const address = consumer.addresses.find(({ id }) => id === cart.addressId);
  if (!deliveryType || (deliveryType === 'DELIVERY' && !servesAddress(site, address)))
    throw goBack('Esta loja não entrega no seu endereço', 'CART');
  if (totalsOf(account, cart, site).cartTotalValue < smallestOrder[deliveryType])
    throw goBack(`A compra mínima é de R$ ${smallestOrder[deliveryType]},00`, 'CART');
  const slot = cart.slot && findSlot(account, site, cart.slot.id);
  if (!slot) throw goBack('Este horário não está mais disponível', 'SCHEDULE_DELIVERY');
  return { deliveryType, slot };
}

interface OrderRequest {
  storeId: string;
  card?: TypedCard | null;
  tokenizedCard?: { id: string; securityCode: string } | null;
  receiptDocumentNo?: string | null;
}

/** The payment as the order keeps it: of a card no more than its brand and last digits. */
function pay(
  account: Account,
  consumer: Consumer,
  { payment }: Cart,
  { card, tokenizedCard }: OrderRequest,
): Order['payment'] {
  if (!payment) throw goBack('Escolha como quer pagar', 'PAYMENT');
  if (payment.type === 'UPON_DELIVERY') return { offline: payment.method, change: payment.changeFor };
  if (payment.method !== 'CREDIT_CARD' && payment.method !== 'DEBIT_CARD') return { online: payment.method };
  const saved = cardsOf(account, consumer).find(({ id }) => id === tokenizedCard?.id);
  if (!card && !saved) throw goBack('Informe os dados do cartão', 'PAYMENT');
  const refusal = card
    ? refusalOf(account, card)
    : tokenizedCard?.securityCode === '999' && 'O banco recusou este cartão';
  if (refusal) throw refuse(refusal);
  const { brand, lastDigits } = card ? describeCard(card) : saved!;
  return { online: payment.method, card: { brand, lastDigits } };
}

function placeOrder(
  account: Account,
  consumer: Consumer,
  cart: Cart,
  site: Site,
  request: OrderRequest,
): Order {
  const { deliveryType, slot } = checkCart(account, consumer, cart, site);
  const order = orderOf(account, consumer, cart, site, {
    id: String(account.nextOrder++),
    createdAt: account.now().toISOString(),
    deliveryType,
    slot,
    payment: pay(account, consumer, cart, request),
    receiptDocumentNo: request.receiptDocumentNo,
  });
  ordersOf(account, consumer).unshift(order);
  for (const { productId, quantity } of order.lines)
    account.sold.set(productId, (account.sold.get(productId) ?? 0) + quantity);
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

interface SlotChoice {
  storeId: string;
  timeRangeId: string;
  receiverName?: string | null;
  addressId?: string;
}

function saveSlot(
  { storeId, timeRangeId, receiverName, addressId }: SlotChoice,
  call: Parameters<typeof cartIn>[0],
) {
  const { account, site, cart } = cartIn(call, storeId);
  const slot = findSlot(account, site, timeRangeId);
  if (!slot) return { message: 'Este horário acabou de ser preenchido. Escolha outro' };
  cart.slot = slot;
  cart.receiverName = receiverName ?? null;
  cart.deliveryType = addressId === undefined ? 'PICK_UP' : 'DELIVERY';
  if (addressId) cart.addressId = addressId;
  return success;
}

export const checkoutResolvers: Resolvers = {
  cartDeliverySchedule({ storeId }: { storeId: string }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    const grounded = cart.lines.filter(({ modelId }) => models.find(({ id }) => id === modelId)?.pickUpOnly);
    return {
      deliveries: deliveryOptions(account, site),
      pickupOnlyProducts: grounded.map((line) => ({ product: showLine(account, site, line).product })),
    };
  },

  cartPickUpSchedule({ storeId }: { storeId: string }, call) {
    const { account, site } = cartIn(call, storeId);
    return { scheduleDates: pickUpDates(account, site) };
  },

  saveCartDeliverySchedule: (choice: SlotChoice, call) => saveSlot(choice, call),
  saveCartPickUpSchedule: (choice: SlotChoice, call) => saveSlot(choice, call),

  cartOnlinePaymentMethods({ storeId }: { storeId: string }, call) {
    const { account, consumer, site } = cartIn(call, storeId);
    return {
      paymentMethods: onlineMethods.map(({ method, installments, saveCardEnabled = false }) => ({
        id: methodId(site, method),
        name: method.toLowerCase(),
        installments,
        saveCardEnabled,
        paymentBeforeOrder: false,
      })),
      savedCards: cardsOf(account, consumer).map(({ id, brand, lastDigits, expirationDate }) => ({
        id,
        brand,
        expirationDate,
        cardNumber: `**** **** **** ${lastDigits}`,
        image: '',
      })),
    };
  },

  cartOfflinePaymentMethods({ storeId }: { storeId: string }, call) {
    const { site } = cartIn(call, storeId);
    return {
      paymentMethods: offlineMethods.map(({ key, ...method }) => ({
        acceptChange: false,
        image: '',
        ...method,
        id: methodId(site, key),
      })),
    };
  },

  saveCartOnlinePaymentMethod(
    { storeId, paymentMethodId }: { storeId: string; paymentMethodId: string },
    call,
  ) {
    const { site, cart } = cartIn(call, storeId);
    const found = onlineMethods.find(({ method }) => methodId(site, method) === paymentMethodId);
    if (!found) throw notFound('Forma de pagamento não encontrada');
    cart.payment = { type: 'ONLINE', method: found.method };
    return success;
  },

  saveCartOfflinePaymentMethod(
    { storeId, paymentMethodId, changeFor }: { storeId: string; paymentMethodId: string; changeFor: number },
    call,
  ) {
    const { site, cart } = cartIn(call, storeId);
    const found = offlineMethods.find(({ key }) => methodId(site, key) === paymentMethodId);
    if (!found) throw notFound('Forma de pagamento não encontrada');
    cart.payment = { type: 'UPON_DELIVERY', method: found.name, changeFor };
    return success;
  },

  validateCartCard(
    { storeId, card, saveCard }: { storeId: string; card?: TypedCard | null; saveCard?: boolean | null },
    call,
  ) {
    const { account, consumer } = cartIn(call, storeId);
    const refusal = card ? refusalOf(account, card) : 'Informe os dados do cartão';
    if (refusal) return { code: 'INVALID', message: refusal };
    if (saveCard && card) cardsOf(account, consumer).push(describeCard(card));
    return { code: 'VALID', message: '' };
  },

  removeConsumerCard({ storeId, tokenCreditCardId }: { storeId: string; tokenCreditCardId: string }, call) {
    const { account, consumer } = cartIn(call, storeId);
    const cards = cardsOf(account, consumer);
    const place = cards.findIndex(({ id }) => id === tokenCreditCardId);
    if (place < 0) return { message: 'Cartão não encontrado' };
    cards.splice(place, 1);
    return { message: 'deleted' };
  },

  saveCartRemarks({ storeId, remarks }: { storeId: string; remarks: string }, call) {
    cartIn(call, storeId).cart.remarks = remarks;
    return success;
  },

  createCartOrder(request: OrderRequest, call) {
    const { account, consumer, site, cart } = cartIn(call, request.storeId);
    const { id } = placeOrder(account, consumer, cart, site, request);
    return { ...success, orderId: id };
  },
};
