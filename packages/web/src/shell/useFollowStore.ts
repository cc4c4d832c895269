import Router from 'next/router';
import { useEffect, useEffectEvent } from 'react';
import { client } from '~/client/client';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { useLiveCart } from '~/contexts/cart/CartContext';
import { READ_ECOMMERCE_STORE_BY_ID_QUERY } from '~/contexts/selection/selection';
import { writeCookie } from '~/platform/cookies.site';
import { goBack, storeBefore } from '../navigation/goingBack';
import { replacePage } from '../navigation/scrollPlace';
import { samePageAt } from '../navigation/storePaths';
import { storeCookie } from '../server/storeCookie';
import { usePage } from './PageContext';

/** In seconds. */
const cookieLifetime = 3600;

/**
 * Opens the same page of another store when the customer changes the store on any screen. Also remembers the store, so
 * that the next visit begins there.
 */
export function useFollowStore() {
  const { slug, storeId } = usePage();
  const [chosenId] = useReactiveState(selectedStoreIdReactiveVar);

  useEffect(() => {
    if (slug) writeCookie(storeCookie, slug, cookieLifetime);
  }, [slug]);

  const liveCart = useLiveCart();
  /** The customer was asked whether their cart moves to this page's store. If they came back here, they'd be asked again. */
  const wasAsked = useEffectEvent(() => Boolean(liveCart?.shown.cart?.changedCartItems?.length));

  useEffect(() => {
    if (!storeId || chosenId === storeId) return;
    const variables = { storeId: chosenId ?? '' };
    const held = client.readQuery({ query: READ_ECOMMERCE_STORE_BY_ID_QUERY, variables });
    // if the store has closed there is no slug, and the customer has to choose another store
    const address = samePageAt(held?.readEcommerceStoreById?.slug, Router.asPath, slug);
    if (!wasAsked()) void Router.push(address);
    else if (storeBefore() === chosenId) goBack();
    else replacePage(address);
  }, [chosenId, storeId, slug]);
}
