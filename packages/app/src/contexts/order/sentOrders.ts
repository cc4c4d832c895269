import { makeVar } from '@apollo/client';
import { sessionId } from '~/client/createClient';
import { makeVarPersisted } from '~/client/variables';
import type { Cart } from '~/rules/product';
import { isListOf, isNumber, isObject, isText } from '~/utils/readJson';
import type { StoreIds } from '../cart/requests';
import type { Outcome } from './findOrder';

/** What the app needs to recognise the order of a sent cart. It contains no card data. */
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
  /** The run of the app that waits for the answer or is opening the order's page. A reload ends a run. */
  heldBy?: string;
}

/** Milliseconds after which an order that can't be found was never made. */
const longestSearch = 60 * 60 * 1000;

const isSentOrder = isObject<Pick<SentOrder, 'customer' | 'store' | 'total' | 'quantityOfItems' | 'sentAt'>>({
  customer: isText,
  store: isObject({ id: isText, ecommerceId: isText }),
  total: isNumber,
  quantityOfItems: isNumber,
  sentAt: isNumber,
});

/** The sent orders whose page the customer hasn't seen yet. The device keeps them across reloads. */
export const sentOrders = makeVarPersisted<SentOrder[]>(
  'sentOrders',
  [],
  isListOf((value): value is SentOrder => isSentOrder(value)),
);

/** What `lookForOrders` has found, until `UnansweredOrders` opens it. Its code may still be loading. */
export const foundOrder = makeVar<Outcome | undefined>(undefined);

const isRecent = ({ sentAt }: SentOrder) => Date.now() - sentAt < longestSearch;
sentOrders(sentOrders().filter(isRecent));

/** This customer's sent orders that the current run isn't waiting for. */
export const unansweredOrders = (customer: string | undefined) =>
  sentOrders().filter((sent) => sent.customer === customer && sent.heldBy !== sessionId && isRecent(sent));

/** All notes but this order's. There is one for each store: a later order's note replaces the earlier one. */
const others = ({ customer, store }: SentOrder) =>
  sentOrders().filter((sent) => sent.customer !== customer || sent.store.id !== store.id);

/** Notes that the current run takes care of the order, so that `lookForOrders` doesn't look for it. */
export const hold = (sent: SentOrder) => void sentOrders([...others(sent), { ...sent, heldBy: sessionId }]);

/** Leaves the order to `lookForOrders`, unless a logout has deleted the note meanwhile. */
export const letGo = ({ sentAt }: SentOrder) =>
  void sentOrders(sentOrders().map((one) => (one.sentAt === sentAt ? { ...one, heldBy: undefined } : one)));

export const forgetSent = (sent: SentOrder) => void sentOrders(others(sent));

export const forgetHeld = () => void sentOrders(sentOrders().filter(({ heldBy }) => heldBy !== sessionId));
