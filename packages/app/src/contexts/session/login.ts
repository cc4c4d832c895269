import type { ApolloCache } from '@apollo/client';
import { client } from '~/client/client';
import {
  ADDRESS_QUERY,
  CART_SUMMARY_REMARK_QUERY,
  REFRESH_TOKEN_QUERY,
  TOKEN_QUERY,
  TYPED_ADDRESS_QUERY,
  type DeliveryAddress,
} from '~/client/localState';
import { hadOthersRecords } from '~/client/keepTokens';
import { whenRestored } from '~/client/restored';
import { sessionCount } from '~/client/tokens';
import { LOGOUT_MUTATION } from '~/graphql/consumer/logout';
import { ME_QUERY, writeMeCache, type Consumer } from '~/graphql/consumer/me';
import { onStoredElsewhere } from '~/platform/otherWindows';
import { pushToken } from '~/platform/pushToken';
import { storage } from '~/platform/storage';
import { tabStorage } from '~/platform/tabStorage';
import { isSamePlace } from '~/rules/addresses';
import { letGoUnseen, sentOrders } from '../order/sentOrders';
import { logoutRefused } from './logoutRefused';
import { removeOwnRecords } from './ownRecords';
import { readPurchaseNotes, whoseNotes, writePurchaseNotes } from './purchaseNotes';

export const chooseAddress = (address: DeliveryAddress | null) =>
  client.writeQuery({ query: ADDRESS_QUERY, data: { address } });

function chooseMainAddress({ addresses }: Consumer) {
  const address = addresses.find(({ main }) => main) ?? addresses[0];
  if (address) chooseAddress(address);
}

/** The remark on the order of a customer whose session the gateway has ended. Nobody else may get it. */
let remarkLeft: { customer: string; cartSummaryRemark: string | null } | undefined;

/** Also cancels a logout that the gateway hasn't answered yet: see the client's session link. */
export function logIn(token: string, refreshToken: string, consumer: Consumer) {
  client.cache.batch({
    update(cache) {
      const former = client.readQuery({ query: ME_QUERY })?.me;
      if (former && former.id !== consumer.id) removeOwnRecords(cache);

      // a guest's address has no id
      const typed = client.readQuery({ query: ADDRESS_QUERY })?.address;
      if (typed && !typed.id && !consumer.addresses.some((own) => isSamePlace(own, typed)))
        cache.writeQuery({ query: TYPED_ADDRESS_QUERY, data: { typedAddress: typed } });

      writeTokens(cache, token, refreshToken);
      writeMeCache(consumer);
      chooseMainAddress(consumer);

      if (remarkLeft?.customer === consumer.id)
        cache.writeQuery({ query: CART_SUMMARY_REMARK_QUERY, data: remarkLeft });
      remarkLeft = undefined;
    },
  });
  writePurchaseNotes(readPurchaseNotes(consumer.id)); // deletes another customer's
  letGoUnseen();
}

function writeTokens(cache: ApolloCache, token: string | null, refreshToken: string | null) {
  cache.writeQuery({ query: TOKEN_QUERY, data: { token } });
  cache.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
}

/** The key of a text about the last logout, which the browser and each tab that has heard of it store. */
const lastLogout = 'lastLogout';

/** Tells customers apart, but not who they are, because it stays in the browser after they have left. */
const codeOf = (customer: string) =>
  [...customer].reduce((code, letter) => (31 * code + letter.charCodeAt(0)) % 1_000_003, 0);

function tellOtherTabs(customer: string | undefined) {
  if (!customer) return;
  const logout = `${codeOf(customer)} ${Date.now()}`;
  for (const each of [storage, tabStorage]) each.write(lastLogout, logout);
}

const wasLastToLogOut = (customer = '') =>
  Boolean(storage.read(lastLogout)?.startsWith(`${codeOf(customer)} `));

/** Deletes a customer's notes on a purchase if they have logged out in another browser tab since. */
function followLogout() {
  const logout = storage.read(lastLogout);
  if (!logout || logout === tabStorage.read(lastLogout)) return;
  tabStorage.write(lastLogout, logout);
  if (wasLastToLogOut(whoseNotes())) writePurchaseNotes({});
}

const customerId = () => client.readQuery({ query: ME_QUERY })?.me?.id;

/**
 * Logs the customer out on the screen at once, because the gateway may be out of reach for long. If it refuses the
 * logout, the customer is logged in as before.
 */
export async function logOut() {
  const refreshToken = client.readQuery({ query: REFRESH_TOKEN_QUERY })?.refreshToken ?? '';
  const customer = customerId();
  const session = sessionCount.value;
  // only a logout deletes these notes: after any other end of the session, the customer's next login needs them
  const unanswered = sentOrders().filter((sent) => sent.customer === customer);
  sentOrders(sentOrders().filter((sent) => !unanswered.includes(sent)));
  const onPurchase = readPurchaseNotes(customer);
  writePurchaseNotes({});
  const answer = client.mutate({
    mutation: LOGOUT_MUTATION,
    variables: { refreshToken, pushToken: await pushToken() },
    optimisticResponse: { logout: { message: 'success' } },
    update(cache) {
      writeTokens(cache, null, null);
      cache.writeQuery({ query: ME_QUERY, data: { me: null } });
    },
  });
  const tellOthers = () => tellOtherTabs(customer);
  answer.then(tellOthers, (error) => {
    console.warn('erro no logout', error);
    if (sessionCount.value === session) logoutRefused(); // a new login only cancels it
    // somebody else has logged in, or the storefront has ended the session all the same
    if (customerId() !== customer) return tellOthers();
    sentOrders([...sentOrders(), ...unanswered]);
    writePurchaseNotes(onPurchase);
  });
}

const isLoggedIn = () => Boolean(client.readQuery({ query: TOKEN_QUERY })?.token);

function removeAfterLeaving() {
  const customer = customerId(); // a logout has already deleted it
  const remark = client.readQuery({ query: CART_SUMMARY_REMARK_QUERY });
  remarkLeft = customer && remark ? { ...remark, customer } : undefined;
  removeOwnRecords(client.cache);
}

let isWatching = false;

/** Deletes a customer's records whenever they leave, by a logout or because the gateway has ended their session. */
function deleteRecordsOnLeave() {
  if (isWatching) return;
  isWatching = true;
  onStoredElsewhere(lastLogout, () => {
    followLogout();
    if (wasLastToLogOut(remarkLeft?.customer)) remarkLeft = undefined;
    if (wasLastToLogOut(customerId()))
      client.writeQuery({ query: CART_SUMMARY_REMARK_QUERY, data: { cartSummaryRemark: null } });
  });
  let wasLoggedIn = isLoggedIn();
  client.cache.watch({
    query: TOKEN_QUERY,
    optimistic: false,
    callback({ result }) {
      const hasLeft = wasLoggedIn && !result?.token;
      wasLoggedIn = Boolean(result?.token);
      // waits, because the cache is still informing its other watchers
      if (hasLeft) queueMicrotask(() => isLoggedIn() || removeAfterLeaving());
    },
  });
}

/**
 * Runs when the app starts, and loads the last customer again. If they have logged out, but the gateway never heard of
 * it, their records are still there and are deleted. So are those of a customer after whom somebody else has logged in
 * in another browser tab.
 */
export async function resumeSession() {
  deleteRecordsOnLeave();
  followLogout();
  await whenRestored();
  if (hadOthersRecords() || (customerId() && !isLoggedIn())) removeOwnRecords(client.cache);
  if (!isLoggedIn()) return;
  const answer = await client.query({ query: ME_QUERY }).catch(() => undefined); // the saved record is good enough
  const me = answer?.data?.me;
  if (hadOthersRecords() && me && !client.readQuery({ query: ADDRESS_QUERY })?.address) chooseMainAddress(me);
}
