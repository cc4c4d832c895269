/*
 * Turns a cart into the texts of the summary, already translated and formatted, so that the cards
 * just display them. The delivery type picks the titles and whether the place is an address or the
 * store's name. Missing data becomes empty text.
 */
import { textNamed } from '~/i18n/textNamed';
import { translate } from '~/i18n/translate';
import type { Cart } from '~/rules/product';
import { hoursBetween, scheduledDay } from '~/rules/schedule';
import { masks } from '~/utils/masks';

const say = (name: string, method?: string) => translate(`screen.checkout.summary.${name}`, { method });

/**
 * An online payment without a method gives no text, as does an unknown payment type.
 */
function paymentMethod({ paymentType, onlinePaymentMethod, uponDeliveryPaymentMethod }: Cart): string {
  if (paymentType === 'UPON_DELIVERY') return say('delivery_method', uponDeliveryPaymentMethod ?? '');
  if (paymentType !== 'ONLINE' || !onlinePaymentMethod) return '';
  return say('online_method', textNamed('screen.checkout.payment_method', onlinePaymentMethod));
}

/**
 * Absent parts are replaced by empty text, so that the customer doesn't read "null" or
 * "undefined".
 */
function addressText({ deliveryAddress }: Cart): string {
  if (!deliveryAddress) return '';
  const { street, number, neighborhood, postalCode } = deliveryAddress;
  return `${street ?? ''} ${number ?? ''}, ${neighborhood ?? ''}, ${masks.cep(postalCode)}`;
}

/** The texts that the customer reads in the summary to check the order. */
export function parseSummaryInfo(cart: Cart, storeName = '') {
  // Whatever isn't a delivery is described as a pickup.
  const isDelivery = cart.deliveryType === 'DELIVERY';
  return {
    scheduleTitle: say(isDelivery ? 'delivery_schedule' : 'pickup_schedule'),
    scheduledDate: scheduledDay(cart.scheduledDate),
    scheduledTimeInfo: hoursBetween(cart.initialScheduledTime, cart.finalScheduledTime),
    receiverName: cart.receiverName ?? '',
    deliveryTitle: say(isDelivery ? 'delivery_address' : 'pickup_store'),
    deliveryInfo: isDelivery ? addressText(cart) : storeName,
    paymentMethod: paymentMethod(cart),
  };
}
