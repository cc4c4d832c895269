import type { ApolloCache } from '@apollo/client';
import { readCookie, writeCookie } from '~/platform/cookies.site';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY, TOKEN_QUERY, type LocalFields } from './localState';

type Choices = Pick<LocalFields, 'address' | 'deliveryType'>;

function readChoice<Name extends keyof Choices>(cookie: string): Choices[Name] | undefined {
  try {
    return JSON.parse(readCookie(cookie) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Keeps the delivery address and type in cookies, so that the next page starts with them. */
export function keepChoices(cache: ApolloCache) {
  const address = readChoice<'address'>('favorite_address');
  const deliveryType = readChoice<'deliveryType'>('delivery_type');
  if (address) cache.writeQuery({ query: ADDRESS_QUERY, data: { address } });
  if (deliveryType) cache.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType } });

  const store = (cookie: string, value: unknown) => writeCookie(cookie, value ? JSON.stringify(value) : null);
  /**
   * The address is removed as soon as the token is gone, however the session ends: somebody else may use the computer
   * next.
   */
  const storeAddress = () => {
    const token = cache.readQuery({ query: TOKEN_QUERY, optimistic: false })?.token;
    const held = cache.readQuery({ query: ADDRESS_QUERY, optimistic: false });
    store('favorite_address', token && held?.address);
  };
  for (const query of [ADDRESS_QUERY, TOKEN_QUERY]) {
    cache.watch<unknown>({ query, optimistic: false, immediate: true, callback: storeAddress });
  }
  cache.watch({
    query: DELIVERY_TYPE_QUERY,
    optimistic: false,
    callback: ({ result }) => store('delivery_type', result?.deliveryType),
  });
}
