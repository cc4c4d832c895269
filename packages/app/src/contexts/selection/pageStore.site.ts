import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';

/** An address can name one store and another one's product: the page shows what its own store sells. */
export const usePageStoreId = () => useReactiveState(selectedStoreIdReactiveVar)[0] ?? undefined;
