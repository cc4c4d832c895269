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
  /** The run of the app that waits for the answer, or leads the customer to the order. It may have ended before. */
  heldBy?: string;
}

/** Milliseconds after which an order that can't be found was never made. */
const longestWay = 60 * 60 * 1000;

/** What was sent, until the customer has seen what became of it. The device remembers it over a reload. */
export const sentOrders = makeVarPersisted<SentOrder[]>('sentOrders', []);

const isRecent = ({ sentAt }: SentOrder) => Date.now() - sentAt < longestWay;
sentOrders(sentOrders().filter(isRecent));

/** What this customer has sent and nobody holds any more. */
export const unansweredOrders = (customer: string | undefined) =>
  sentOrders().filter((sent) => sent.customer === customer && sent.heldBy !== sessionId && isRecent(sent));

/** A store has one cart of a customer, and so one order that is on its way. */
const others = ({ customer, store }: SentOrder) =>
  sentOrders().filter((sent) => sent.customer !== customer || sent.store.id !== store.id);

/** Keeps other looks from it, until it is let go or the customer has seen the order. */
export const hold = (sent: SentOrder) => void sentOrders([...others(sent), { ...sent, heldBy: sessionId }]);

export const letGo = (sent: SentOrder) => void sentOrders([...others(sent), { ...sent, heldBy: undefined }]);

export const forgetSent = (sent: SentOrder) => void sentOrders(others(sent));

export const forgetHeld = () => void sentOrders(sentOrders().filter(({ heldBy }) => heldBy !== sessionId));
