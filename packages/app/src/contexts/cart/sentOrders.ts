import { sessionId } from '~/client/createClient';
import { makeVarPersisted } from '~/client/variables';
import type { Cart } from '~/rules/product';
import type { StoreIds } from './requests';

/** A cart that was sent as an order, as far as it takes to know the order again. Nothing of a card. */
export interface SentOrder {
  customer: string;
  store: StoreIds;
  total: number;
  quantityOfItems: number;
  onlinePayment: Cart['onlinePaymentMethod'];
  /** The customer's newest orders before it; missing where they couldn't be had. */
  former?: string[];
  /** When the cart was last changed, by the gateway's clock. */
  cartChangedAt: string;
  sentAt: number;
  /** The run of the app that waits for the answer, or did when it ended. */
  awaitedBy?: string;
}

/** Milliseconds after which an order that can't be found was never made. */
const longestWay = 60 * 60 * 1000;

/** What was sent and not answered. The device remembers it, so that a reload finds it. */
export const sentOrders = makeVarPersisted<SentOrder[]>('sentOrders', []);

/** What this customer sent without getting an answer, and that nobody waits for any more. */
export const unansweredOrders = (customer: string | undefined) =>
  sentOrders().filter(
    (sent) =>
      sent.customer === customer && sent.awaitedBy !== sessionId && Date.now() - sent.sentAt < longestWay,
  );

/** A store has one cart of a customer, and so one order that is on its way. */
const others = ({ customer, store }: SentOrder) =>
  sentOrders().filter((sent) => sent.customer !== customer || sent.store.id !== store.id);

export const noteAwaited = (sent: SentOrder) =>
  void sentOrders([...others(sent), { ...sent, awaitedBy: sessionId }]);

export const noteUnanswered = (sent: SentOrder) =>
  void sentOrders([...others(sent), { ...sent, awaitedBy: undefined }]);

export const forgetSent = (sent: SentOrder) => void sentOrders(others(sent));
