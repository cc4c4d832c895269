import { sessionId } from '~/client/createClient';
import { makeVarPersisted } from '~/client/variables';
import { storage } from '~/platform/storage';
import { isListOf, isNullable, isNumber, isObject, isOptional, isText, readJson } from '~/utils/readJson';
import type { StoreIds } from '../cart/requests';

export interface PlacedOrder {
  id: string;
  /** The way to pay online, as the gateway names it. */
  onlinePayment?: string | null;
  /** An outside page that takes the payment. */
  redirectUrl?: string | null;
}

/** "unclear": the customer has a new order in this store, but it differs from what was sent. */
export type Outcome = PlacedOrder | 'unclear';

/** What the app needs to recognise the order of a sent cart. It contains no card data. */
export interface SentOrder {
  customer: string;
  store: StoreIds;
  total: number;
  quantityOfItems: number;
  onlinePayment?: string | null;
  /** The customer's newest orders before it; missing where they couldn't be had. */
  former?: string[];
  /** When the cart was last changed, by the gateway's clock. */
  cartChangedAt: string;
  sentAt: number;
  /** The run of the app that waits for the answer or is opening the order's page. A reload ends a run. */
  heldBy?: string;
  /** What has become of it, until the customer has seen the order's page. */
  outcome?: Outcome;
}

const isPlacedOrder = isObject<PlacedOrder>({
  id: isText,
  onlinePayment: isOptional(isNullable(isText)),
  redirectUrl: isOptional(isNullable(isText)),
});

const areSentOrders = isListOf(
  isObject<SentOrder>({
    customer: isText,
    store: isObject({ id: isText, ecommerceId: isText }),
    total: isNumber,
    quantityOfItems: isNumber,
    onlinePayment: isOptional(isNullable(isText)),
    former: isOptional(isListOf(isText)),
    cartChangedAt: isText,
    sentAt: isNumber,
    heldBy: isOptional(isText),
    outcome: isOptional((value): value is Outcome => value === 'unclear' || isPlacedOrder(value)),
  }),
);

export const sentOrdersKey = 'sentOrders';

/** Milliseconds after which an order that can't be found was never made. */
const longestSearch = 60 * 60 * 1000;

/** The sent orders whose page the customer hasn't seen yet. The device keeps them across reloads. */
export const sentOrders = makeVarPersisted(sentOrdersKey, [], areSentOrders);

const isRecent = ({ sentAt }: SentOrder) => Date.now() - sentAt < longestSearch;
sentOrders(sentOrders().filter(isRecent));

/** Whether a store may still be making an order of the cart, perhaps one that another browser tab has sent. */
export const isOrderOpen = () =>
  [...sentOrders(), ...(readJson(storage.read(sentOrdersKey), areSentOrders) ?? [])].some(
    (sent) => !sent.outcome && isRecent(sent),
  );

const isHeld = ({ heldBy }: SentOrder) => heldBy === sessionId;

/** Whether this run of the app is waiting for an order's answer. */
export const isBeingMade = (sent: SentOrder) => isHeld(sent) && !sent.outcome;

/** Whether this run of the app has led the customer to the order's page. They may have left before it had loaded. */
export const isLedTo = (sent: SentOrder) => isHeld(sent) && Boolean(sent.outcome);

/** This customer's sent orders that the current run isn't taking care of. */
export const unansweredOrders = (customer: string | undefined) =>
  sentOrders().filter((sent) => sent.customer === customer && !isHeld(sent) && isRecent(sent));

/** All notes but this order's. There is one for each store: a later order's note replaces the earlier one. */
const others = ({ customer, store }: SentOrder) =>
  sentOrders().filter((sent) => sent.customer !== customer || sent.store.id !== store.id);

/** Notes that the current run takes care of the order, so that `lookForOrders` doesn't look for it. */
export const hold = (sent: SentOrder) => void sentOrders([...others(sent), { ...sent, heldBy: sessionId }]);

/** Leaves the order to `lookForOrders`, unless a logout has deleted the note meanwhile. */
export const letGo = ({ sentAt }: SentOrder) =>
  void sentOrders(sentOrders().map((one) => (one.sentAt === sentAt ? { ...one, heldBy: undefined } : one)));

/** After a login: the session may have ended before the customer saw the page of an order. They are led there again. */
export const letGoUnseen = () =>
  void sentOrders(sentOrders().map((one) => (one.outcome ? { ...one, heldBy: undefined } : one)));

export const forgetSent = (sent: SentOrder) => void sentOrders(others(sent));

const isAt = (page: string, { outcome }: SentOrder) =>
  outcome === 'unclear' ? page === outcome : outcome?.id === page;

/** The customer sees the page of an order, named by its id, or for "unclear" the list of their orders. */
export function forgetSeen(page: string) {
  const unseen = sentOrders().filter((sent) => !isAt(page, sent));
  if (unseen.length < sentOrders().length) sentOrders(unseen);
}
