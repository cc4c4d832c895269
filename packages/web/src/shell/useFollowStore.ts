import Router from 'next/router';
import { useEffect } from 'react';
import { client } from '~/client/client';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { READ_ECOMMERCE_STORE_BY_ID_QUERY } from '~/contexts/selection/selection';
import { writeCookie } from '~/platform/cookies.site';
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

  useEffect(() => {
    if (!storeId || chosenId === storeId) return;
    const variables = { storeId: chosenId ?? '' };
    const held = client.readQuery({ query: READ_ECOMMERCE_STORE_BY_ID_QUERY, variables });
    // if the store has closed there is no slug, and the customer has to choose another store
    void Router.push(samePageAt(held?.readEcommerceStoreById?.slug, Router.asPath, slug));
  }, [chosenId, storeId, slug]);
}
