/*
 * Loads the online methods, offline methods and saved cards in one query and reduces the answer to
 * plain lists plus flags for loading and retrying.
 */
import type { ResultOf } from 'gql.tada';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import {
  useAllPaymentMethodsQuery,
  type ALL_PAYMENT_METHODS_QUERY,
} from '~/graphql/checkout/allPaymentMethods';
import { useOnReturnToScreen } from '~/navigation/useOnReturnToScreen';

/**
 * The method types are derived from the query, so a change to its selected fields shows up as type
 * errors where they are used.
 */
type Answer = ResultOf<typeof ALL_PAYMENT_METHODS_QUERY>;
export type OnlineMethod = NonNullable<Answer['cartOnlinePaymentMethods']>['paymentMethods'][number];
export type OfflineMethod = NonNullable<Answer['cartOfflinePaymentMethods']>['paymentMethods'][number];

/**
 * One shared array, so a missing list keeps the same identity between renders.
 */
const none: never[] = [];

/** The store's payment methods for the cart. They are loaded again whenever the customer comes back to the step. */
export function usePaymentMethods() {
  const { isLoggedIn, favoriteStore } = useConsumer();
  const skip = !isLoggedIn || !favoriteStore;
  const { data, error, loading, refetch } = useAllPaymentMethodsQuery({
    variables: { storeId: favoriteStore?.id ?? '' },
    skip,
  });

  const reload = () => void refetch().catch(() => {}); // `error` has the failure
  useOnReturnToScreen(() => {
    if (!skip) reload();
  });

  // If a reload fails while data is still there, the lists stay and tryAgain is undefined; a retry
  // is offered only when there is nothing to show.
  return {
    onlinePaymentMethods: data?.cartOnlinePaymentMethods?.paymentMethods ?? none,
    offlinePaymentMethods: data?.cartOfflinePaymentMethods?.paymentMethods ?? none,
    savedCards: data?.cartOnlinePaymentMethods?.savedCards ?? none,
    isPaymentMethodFetched: Boolean(data || (error && !loading)),
    tryAgain: error && !data && !loading ? reload : undefined,
  };
}
