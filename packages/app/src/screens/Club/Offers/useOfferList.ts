import type { VariablesOf } from 'gql.tada';
import { useState } from 'react';
import { usePagination } from '~/client/usePagination';
import { useAppSalesQuery, type APP_SALES_QUERY } from '~/graphql/clubOffers/appSales';

const pageSize = 10;
const none: [] = [];

export type OffersRequest = Omit<VariablesOf<typeof APP_SALES_QUERY>, 'page' | 'pageSize'>;

interface ListState {
  isEnabled: boolean;
  /** Whether the list counts as one that has offers until the first answer. */
  hasOffersAtFirst: boolean;
}

/** One list of offers, page by page. */
export function useOfferList(request: OffersRequest, { isEnabled, hasOffersAtFirst }: ListState) {
  const queryResponse = useAppSalesQuery({
    variables: { page: 1, pageSize, ...request },
    skip: !isEnabled,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const { data, isLoading, isRefetching, ...list } = usePagination({ queryResponse, pageSize });
  const answer = data?.appSales;
  const offers = answer?.appSales ?? none;
  const records = answer?.records ?? offers.length;
  // Only an answer for all departments tells whether the list has offers. Until then the last one counts. A list that
  // has failed may have some.
  const [hasOffers, setHasOffers] = useState(hasOffersAtFirst);
  const mayHaveOffers = answer && !request.departmentId ? records > 0 : hasOffers || list.hasFailed;
  if (hasOffers !== mayHaveOffers) setHasOffers(mayHaveOffers);
  return {
    ...list,
    offers,
    records,
    isLoading: isLoading || isRefetching,
    hasOffers: isEnabled && mayHaveOffers,
  };
}
