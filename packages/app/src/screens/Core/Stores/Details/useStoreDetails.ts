/*
 * Finds the store named in the route and works out what can be done with it: open its club, open
 * its shop, or contact it. Looking at the store only previews its flag; opening one of the halves
 * writes the selection to the shared reactive variables, keeps the flag's look and then navigates.
 * Without a store in the data, neither half is offered.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '~/client/variables';
import { useContacts } from '~/components/store/StoreContactsInForms/useContacts';
import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useFlagLook } from '~/contexts/selection/useFlagLook';
import { useStoresListQuery } from '~/graphql/stores/storesList';
import { useNavigator } from '~/navigation/useNavigator';
import { emailAddress, phoneAddress, whatsappAddress } from '~/rules/contacts';

/** A store from the map, with the actions that open its club and its shop. */
export function useStoreDetails() {
  const { params, navigate } = useNavigator<'store_details'>();
  const { appType } = useApp();
  const { contacts } = useContacts();
  const { preview, keep } = useFlagLook();
  const [opened, setOpened] = useState<'club_cta' | 'ecommerce_cta'>();
  // the map has loaded the stores already
  const { data } = useStoresListQuery({ fetchPolicy: 'cache-first' });
  const store = data?.appStores?.find(({ id }) => id === params?.id);

  const flagId = store?.retailerFlagId;
  const previewFlag = useEffectEvent(() => flagId && void preview(flagId));
  // Runs again when the flag becomes known, as the store may be missing in the first render.
  useEffect(() => void previewFlag(), [flagId]);

  /** Opens the store's club or shop, and makes its flag the customer's own. */
  function open(half: 'club_cta' | 'ecommerce_cta', screen: 'tab_club_home' | 'tab_home') {
    // The callers set the unit or store before this, so the whole selection stands before the
    // navigation.
    if (flagId) selectedFlagIdReactiveVar(flagId);
    keep();
    setOpened(half);
    navigate('tab_menu', { screen });
  }

  const { clubId, ecommerceId, storeType } = store ?? {};
  // A PHYGITAL store has both halves; one of type CLUB passes for the club and fails for the shop.
  const isOfType = (half: typeof storeType) => storeType === 'PHYGITAL' || storeType === half;
  // The app, the store's type and an id must all allow it. The result is the id itself, which the
  // handler below uses.
  const hasClub = appType !== IAppType.EcommerceOnly && isOfType('CLUB') && clubId;
  const hasShop = appType !== IAppType.ClubOnly && isOfType('ECOMMERCE') && ecommerceId;

  // Each contact falls back on its own: a store with a phone but no e-mail shows its phone and the
  // general e-mail.
  const phone = store?.phone || contacts?.phone;
  const whatsapp = store?.whatsapp || contacts?.whatsapp;
  const email = store?.relationshipEmail || contacts?.contactEmail;

  return {
    store,
    opened,
    onOpenClub:
      hasClub &&
      (() => {
        selectedUnitIdReactiveVar(clubId);
        // Copied into a new object, because a reactive variable tells its readers only about a new
        // value; the units of other flags stay.
        if (flagId) storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [flagId]: clubId });
        open('club_cta', 'tab_club_home');
      }),
    onOpenShop:
      hasShop &&
      (() => {
        // a customer without a store is asked first whether they want delivery or pick-up
        if (selectedStoreIdReactiveVar()) selectedStoreIdReactiveVar(ecommerceId);
        open('ecommerce_cta', 'tab_home');
      }),
    contacts: [
      phone && ({ name: 'phone', icon: 'phone', address: phoneAddress(phone) } as const),
      whatsapp &&
        ({
          name: 'whatsapp',
          icon: 'whatsapp',
          iconType: 'brands',
          address: whatsappAddress(whatsapp),
        } as const),
      email &&
        ({ name: 'email', icon: 'envelope', iconType: 'regular', address: emailAddress(email) } as const),
    ].filter((contact) => !!contact),
  };
}
