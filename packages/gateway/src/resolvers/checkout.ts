/*
 * Carries a cart through checkout: delivery or pick-up slot, payment method, card check, remarks
 * and finally the order. Each resolver starts with `cartIn`, and the saving steps write their
 * choice straight onto the cart it returns. `createCartOrder` then hands that same cart to
 * `placeOrder`. A slot that is gone or a refused card comes back as a message in a normal answer,
 * while an unknown payment method throws a not-found error.
 */
import type { Call, Resolvers } from '../call';
import { models } from '../data/models';
import { offlineMethods, onlineMethods } from '../data/payment';
import type { Site } from '../data/stores';
import { notFound } from '../errors';
import { emojiPath } from '../pictures/emoji';
import { cardsOf, describeCard, isBankSilent, refusalOf, showCard, type TypedCard } from '../shop/cards';
import { showLine } from '../shop/cart';
import { deliveryOptions, findSlot, pickUpDates } from '../shop/delivery';
import { showOrder } from '../shop/orders';
import { placeOrder, type OrderRequest } from '../shop/placeOrder';
import { siteIds } from '../sites';
import { cartIn } from './cart';

const success = { message: 'success' };
/**
 * The id joins the store and the method, so store 12 and key "PIX" give "12-pix". Listing and
 * saving both build it here and must keep doing so, since saving finds a method by comparing these
 * ids.
 */
const methodId = (site: Site, key: string) => `${siteIds(site).store}-${key.toLowerCase()}`;

interface SlotChoice {
  storeId: string;
  deliveryScheduleItemId?: string;
  timeRangeId: string;
  receiverName?: string | null;
  addressId?: string;
}

/**
 * Serves both delivery and pick-up. The slot is looked up again on saving, and if it is not found
 * the cart stays as it was.
 */
function saveSlot(
  { storeId, deliveryScheduleItemId, timeRangeId, receiverName, addressId }: SlotChoice,
  call: Call,
) {
  const { account, site, cart } = cartIn(call, storeId);
  const slot = findSlot(account, site, timeRangeId, deliveryScheduleItemId);
  if (!slot) return { message: 'Este horário acabou de ser preenchido. Escolha outro' };
  cart.slot = slot;
  // Leaving the name out clears one that was saved earlier.
  cart.receiverName = receiverName ?? null;
  // Only an absent `addressId` means pick-up. An empty one still counts as delivery and leaves the
  // address already on the cart.
  cart.deliveryType = addressId === undefined ? 'PICK_UP' : 'DELIVERY';
  if (addressId) cart.addressId = addressId;
  return success;
}

export const checkoutResolvers: Resolvers = {
  cartDeliverySchedule({ storeId }: { storeId: string }, call) {
    const { account, site, cart } = cartIn(call, storeId);
    // A line whose model is unknown is not reported as pick-up only.
    const notDelivered = cart.lines.filter(
      ({ modelId }) => models.find(({ id }) => id === modelId)?.pickUpOnly,
    );
    return {
      deliveries: deliveryOptions(account, site),
      pickupOnlyProducts: notDelivered.map((line) => ({ product: showLine(account, site, line).product })),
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
      savedCards: cardsOf(account, consumer).map(showCard),
    };
  },

  cartOfflinePaymentMethods({ storeId }: { storeId: string }, call) {
    const { site, cart } = cartIn(call, storeId);
    // `acceptChange` comes before the spread, so a method with its own value overrides the false.
    // `id` comes after it and therefore wins. `key` and `picture` are taken out and do not reach
    // the answer.
    return {
      paymentMethods: offlineMethods(cart).map(({ key, picture, ...method }) => ({
        acceptChange: false,
        image: picture ? emojiPath(picture) : '',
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
    // The id cannot be split back into a method, so the ids of this store are built again and
    // compared. One made for another store does not match.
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
    // The methods are worked out from the cart as it is now, so the choice must still be on offer
    // at the time of saving.
    const found = offlineMethods(cart).find(({ key }) => methodId(site, key) === paymentMethodId);
    if (!found) throw notFound('Forma de pagamento não encontrada');
    // Holds the method's name, unlike an online payment, which holds its key.
    cart.payment = { type: 'UPON_DELIVERY', method: found.name, changeFor };
    return success;
  },

  validateCartCard(
    { storeId, card, saveCard }: { storeId: string; card?: TypedCard | null; saveCard?: boolean | null },
    call,
  ) {
    const { account, consumer } = cartIn(call, storeId);
    // A missing card is refused like a bad one. The refusal is tested before the silent bank, so a
    // card with wrong data is reported as INVALID and not as VALIDATION_UNAVAILABLE.
    const refusal = card ? refusalOf(account, card) : 'Informe os dados do cartão';
    if (refusal) return { code: 'INVALID', message: refusal };
    if (card && isBankSilent(card))
      return { code: 'VALIDATION_UNAVAILABLE', message: 'O banco não respondeu' };
    // Reached only after both checks, so a refused or unconfirmed card is not saved. The list
    // holds what `describeCard` makes of the card.
    if (saveCard && card) cardsOf(account, consumer).push(describeCard(card));
    return { code: 'VALID', message: '' };
  },

  removeConsumerCard({ storeId, tokenCreditCardId }: { storeId: string; tokenCreditCardId: string }, call) {
    const { account, consumer } = cartIn(call, storeId);
    const cards = cardsOf(account, consumer);
    const place = cards.findIndex(({ id }) => id === tokenCreditCardId);
    // Must come before the splice: a place of -1 would remove the last card instead.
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
    const order = placeOrder(account, consumer, cart, site, request);
    // An order without an online payment adds no further fields, since spreading undefined does
    // nothing.
    return { ...success, orderId: order.id, ...showOrder(account, order).onlinePayment };
  },
};
