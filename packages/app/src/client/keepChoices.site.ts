import type { ApolloCache } from '@apollo/client';
import { readCookie, writeCookie } from '~/platform/cookies.site';
import { isFlag, isNullable, isNumber, isObject, isText, readJson } from '~/utils/readJson';
import { ADDRESS_QUERY, DELIVERY_TYPE_QUERY, TOKEN_QUERY, type DeliveryAddress } from './localState';

const isDeliveryType = (value: unknown) => value === 'DELIVERY' || value === 'PICK_UP';

const isTextOrNull = isNullable(isText);

/** The gateway may have left out any of its texts. */
const isAddress = isObject({
  id: isText,
  postalCode: isTextOrNull,
  neighborhood: isTextOrNull,
  street: isTextOrNull,
  number: isTextOrNull,
  complement: isTextOrNull,
  city: isNullable(
    isObject({
      id: isTextOrNull,
      name: isTextOrNull,
      state: isNullable(isObject({ federativeUnit: isTextOrNull })),
    }),
  ),
  type: isTextOrNull,
  coordinates: isNullable(isObject({ lat: isNumber, lng: isNumber })),
  main: isNullable(isFlag),
});

/** Keeps the delivery address and type in cookies, so that the next page starts with them. */
export function keepChoices(cache: ApolloCache) {
  const address = readJson(readCookie('favorite_address'), isAddress);
  const deliveryType = readJson(readCookie('delivery_type'), isDeliveryType);
  if (address) cache.writeQuery({ query: ADDRESS_QUERY, data: { address: address as DeliveryAddress } });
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
