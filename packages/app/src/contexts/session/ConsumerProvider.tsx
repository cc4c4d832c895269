import { createContext, useContext, useEffect, useMemo, type PropsWithChildren } from 'react';
import { client } from '~/client/client';
import {
  ADDRESS_QUERY,
  DELIVERY_TYPE_QUERY,
  TOKEN_QUERY,
  type DeliveryAddress,
  type LocalFields,
} from '~/client/localState';
import { useCached } from '~/client/useCached';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '~/client/variables';
import { ME_QUERY } from '~/graphql/consumer/me';
import { useApp } from '../app/AppProvider';
import { useSelectedStore, useSelectedUnit } from '../selection/selection';
import { loadStore } from '../selection/storeCheck';
import { acceptTerms, updateConsumer } from './profile';
import { chooseAddress, logIn, logOut, resumeSession } from './login';
import { termsToAccept } from './terms';

const operations = {
  handleLogin: logIn,
  handleLogout: logOut,
  saveAddressCache: chooseAddress,
  handleChangeFavoriteStore: ({ id }: { id: string }) => void selectedStoreIdReactiveVar(id),
  handleChangeFavoriteUnit: ({ _id }: { _id: string }) => void selectedUnitIdReactiveVar(_id),
  handleChangeFavoriteDeliveryType: (deliveryType: LocalFields['deliveryType']) =>
    client.writeQuery({ query: DELIVERY_TYPE_QUERY, data: { deliveryType } }),
  onAcceptClubTerms: (version: string) => acceptTerms('loyaltyTerms', version),
  onAcceptEcommerceTerms: (version: string) => acceptTerms('ecommerceTerms', version),
  /** Does nothing: orders go to the address that was chosen with `saveAddressCache`. */
  handleChangeFavoriteAddress: (_address: DeliveryAddress) => {},
  updateConsumer,
  /** Returns undefined if no store is chosen, or if it can't be loaded. */
  refetchFavoriteStore: () => loadStore(selectedStoreIdReactiveVar() ?? '').catch(() => undefined),
};

function useConsumerValue() {
  const isLoggedIn = Boolean(useCached(TOKEN_QUERY)?.token);
  const consumerData = useCached(ME_QUERY)?.me ?? null;
  const addressData = useCached(ADDRESS_QUERY)?.address ?? null;
  const favoriteDeliveryType = useCached(DELIVERY_TYPE_QUERY)?.deliveryType ?? null;
  const [favoriteStore] = useSelectedStore();
  const [favoriteUnit] = useSelectedUnit();
  const terms = termsToAccept(consumerData, useApp().loyaltyTerms);

  useEffect(() => void resumeSession(), []);

  return useMemo(
    () => ({
      isLoggedIn,
      addressData,
      /**
       * The chosen address if orders can go to it. One that was typed before the login has no id yet. One with an id
       * belongs to a customer, and counts only as long as their session.
       */
      savedAddress: isLoggedIn && addressData?.id ? addressData : null,
      consumerData,
      favoriteStore,
      favoriteUnit,
      favoriteDeliveryType,
      hasClubTermsToAccept: terms === 'club',
      hasEcommerceTermsToAccept: terms === 'ecommerce',
      ...operations,
    }),
    [isLoggedIn, addressData, consumerData, favoriteStore, favoriteUnit, favoriteDeliveryType, terms],
  );
}

type ConsumerValue = ReturnType<typeof useConsumerValue>;

const ConsumerContext = createContext({} as ConsumerValue);

/** The customer's session: their data, their choices, and the functions that change both. */
export const ConsumerProvider = ({ children }: PropsWithChildren) => (
  <ConsumerContext value={useConsumerValue()}>{children}</ConsumerContext>
);

export const useConsumer = () => useContext(ConsumerContext);
