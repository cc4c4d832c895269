import type { ErrorLike, WatchQueryFetchPolicy } from '@apollo/client';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { isChoosingStore } from './chooseFirstStore';

type Answer<Shown> = { store?: Shown | null };

type StoreQuery<Shown> = (options: {
  variables: { storeId: string };
  skip: boolean;
  fetchPolicy: WatchQueryFetchPolicy;
  onError: (error: ErrorLike) => void;
}) => {
  data?: Answer<Shown>;
  previousData?: Answer<Shown>;
  loading: boolean;
  refetch: () => Promise<unknown>;
};

/**
 * Loads the chosen store's data for one block of a page. If a later request fails, the last answer stays, but never
 * that of another store: its prices would be wrong.
 */
export function useStoreBlock<Shown extends { id?: string | null }>(
  useBlockQuery: StoreQuery<Shown>,
  fetchPolicy: WatchQueryFetchPolicy,
) {
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const [isChoosing] = useReactiveState(isChoosingStore);
  const { data, previousData, loading, refetch } = useBlockQuery({
    variables: { storeId: storeId ?? '' },
    skip: !storeId,
    fetchPolicy,
    onError: (error) => console.warn('error on loading a block of the store:', error),
  });
  const answer = [data, previousData].find((one) => storeId && one?.store?.id === storeId);
  return {
    store: answer?.store ?? undefined,
    /** There is nothing to show yet. */
    isLoading: (loading || isChoosing) && !answer,
    /** Set only if there is nothing to show because the request has failed. */
    tryAgain: storeId && !loading && !answer ? () => void refetch().catch(ignore) : undefined,
  };
}

const ignore = () => {}; // `onError` logs the failure
