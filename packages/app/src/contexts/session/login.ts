import type { ApolloCache } from '@apollo/client';
import { client } from '~/client/client';
import { ADDRESS_QUERY, REFRESH_TOKEN_QUERY, TOKEN_QUERY, type DeliveryAddress } from '~/client/localState';
import { whenRestored } from '~/client/restored';
import { LOGOUT_MUTATION } from '~/graphql/consumer/logout';
import { ME_QUERY, writeMeCache, type Consumer } from '~/graphql/consumer/me';
import { pushToken } from '~/platform/pushToken';
import { logoutRefused } from './logoutRefused';
import { removeOwnRecords } from './ownRecords';

export const chooseAddress = (address: DeliveryAddress | null) =>
  client.writeQuery({ query: ADDRESS_QUERY, data: { address } });

/** Ends a logout that is still on its way, too: see the client's session link. */
export function logIn(token: string, refreshToken: string, consumer: Consumer) {
  client.cache.batch({
    update(cache) {
      const former = client.readQuery({ query: ME_QUERY })?.me;
      if (former && former.id !== consumer.id) removeOwnRecords(cache);

      writeTokens(cache, token, refreshToken);
      writeMeCache(consumer);
      const address = consumer.addresses.find(({ main }) => main) ?? consumer.addresses[0];
      if (address) chooseAddress(address);
    },
  });
}

function writeTokens(cache: ApolloCache, token: string | null, refreshToken: string | null) {
  cache.writeQuery({ query: TOKEN_QUERY, data: { token } });
  cache.writeQuery({ query: REFRESH_TOKEN_QUERY, data: { refreshToken } });
}

/**
 * Shows nobody at once, and doesn't wait for the gateway, which may be out of reach for long. When it refuses, the
 * customer is logged in as before.
 */
export async function logOut() {
  const refreshToken = client.readQuery({ query: REFRESH_TOKEN_QUERY })?.refreshToken ?? '';
  const answer = client.mutate({
    mutation: LOGOUT_MUTATION,
    variables: { refreshToken, pushToken: await pushToken() },
    optimisticResponse: { logout: { message: 'success' } },
    update(cache) {
      writeTokens(cache, null, null);
      cache.writeQuery({ query: ME_QUERY, data: { me: null } });
    },
  });
  answer.catch((error) => {
    console.warn('erro no logout', error);
    logoutRefused();
  });
}

let isFollowed = false;

/** However a customer goes, by a logout or because the gateway no longer knows them, their records go with them. */
function followCustomer() {
  if (isFollowed) return;
  isFollowed = true;
  let isSomebodyHere = Boolean(client.readQuery({ query: ME_QUERY })?.me);
  client.cache.watch({
    query: ME_QUERY,
    optimistic: false,
    callback({ result }) {
      if (result?.me === undefined) return; // parts of the record are on their way
      const wasHere = isSomebodyHere;
      isSomebodyHere = result.me !== null;
      // the cache is still telling its watchers
      if (wasHere && !isSomebodyHere) queueMicrotask(() => isSomebodyHere || removeOwnRecords(client.cache));
    },
  });
}

/**
 * At the start: looks up the customer of the last run anew. If they are gone, because the session had ended or the
 * logout never reached the gateway, their records go too.
 */
export async function resumeSession() {
  followCustomer();
  await whenRestored();
  const isLoggedIn = () => Boolean(client.readQuery({ query: TOKEN_QUERY })?.token);
  const customer = client.readQuery({ query: ME_QUERY })?.me;
  if (isLoggedIn()) await client.query({ query: ME_QUERY }).catch(() => {}); // the saved record will do
  if (customer && !isLoggedIn()) removeOwnRecords(client.cache);
}
