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
const remembered = 3600;

/**
 * A store's pages have its name in their address: whatever screen chooses another store, the page goes there. The next
 * visit begins at the last one.
 */
export function useFollowStore() {
  const { slug, storeId } = usePage();
  const [chosenId] = useReactiveState(selectedStoreIdReactiveVar);

  useEffect(() => {
    if (slug) writeCookie(storeCookie, slug, remembered);
  }, [slug]);

  useEffect(() => {
    if (!storeId || chosenId === storeId) return;
    const variables = { storeId: chosenId ?? '' };
    const held = client.readQuery({ query: READ_ECOMMERCE_STORE_BY_ID_QUERY, variables });
    // without one the store has closed
    void Router.push(samePageAt(held?.readEcommerceStoreById?.slug, Router.asPath, slug));
  }, [chosenId, storeId, slug]);
}
