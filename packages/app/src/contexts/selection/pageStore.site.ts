import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';

/** A web address can combine a store with another store's product. The page then shows what its own store sells. */
export const usePageStoreId = () => useReactiveState(selectedStoreIdReactiveVar)[0] ?? undefined;
