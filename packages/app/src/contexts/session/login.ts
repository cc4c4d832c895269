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

/** Also cancels a logout that the gateway hasn't answered yet: see the client's session link. */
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
 * Logs the customer out on the screen at once, because the gateway may be out of reach for long. If it refuses the
 * logout, the customer is logged in as before.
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

let isWatching = false;

/** Deletes a customer's records whenever they leave, by a logout or because the gateway has ended their session. */
function deleteRecordsOnLeave() {
  if (isWatching) return;
  isWatching = true;
  let isSomebodyHere = Boolean(client.readQuery({ query: ME_QUERY })?.me);
  client.cache.watch({
    query: ME_QUERY,
    optimistic: false,
    callback({ result }) {
      if (result?.me === undefined) return; // the cache has only a part of the record yet
      const wasHere = isSomebodyHere;
      isSomebodyHere = result.me !== null;
      // waits, because the cache is still informing its other watchers
      if (wasHere && !isSomebodyHere) queueMicrotask(() => isSomebodyHere || removeOwnRecords(client.cache));
    },
  });
}

/**
 * Runs when the app starts, and loads the last customer again. If they are no longer logged in, because their session
 * has ended or a logout never reached the gateway, their records are deleted.
 */
export async function resumeSession() {
  deleteRecordsOnLeave();
  await whenRestored();
  const isLoggedIn = () => Boolean(client.readQuery({ query: TOKEN_QUERY })?.token);
  const customer = client.readQuery({ query: ME_QUERY })?.me;
  if (isLoggedIn()) await client.query({ query: ME_QUERY }).catch(() => {}); // the saved record is good enough
  if (customer && !isLoggedIn()) removeOwnRecords(client.cache);
}
