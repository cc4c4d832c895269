/*
 * Chains two queries through the shared store selection: the stores load, one gets selected, and
 * that selection lets the products query start.
 */
import type { CatalogueProduct } from '~/rules/product';
import { useSelectedStore } from '~/contexts/selection/selection';
import { useProductsListQuery } from '~/graphql/catalogue/productsList';
import { useGetAllStoresQuery } from '~/graphql/stores/getAllStores';

/** All products of the first sample store; an empty list while they load. */
export function useSampleProducts(): CatalogueProduct[] {
  const [store, select] = useSelectedStore();
  // A store that is already selected is kept; otherwise the first one is selected, or null if
  // there are none.
  useGetAllStoresQuery({ onCompleted: ({ stores }) => store ?? select(stores?.[0]?.id ?? null) });
  // Skipped until a store is selected, so the fallback id is never sent. One page of up to 400
  // products is requested.
  const { data } = useProductsListQuery({
    variables: { storeId: store?.id ?? '', page: 1, pageSize: 400 },
    skip: !store,
  });
  return data?.ecommerceProducts?.products ?? [];
}
