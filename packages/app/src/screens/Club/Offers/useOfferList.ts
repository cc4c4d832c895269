import type { VariablesOf } from 'gql.tada';
import { useMemo, useState } from 'react';
import { usePagination } from '~/client/usePagination';
import { useAppSalesQuery, type APP_SALES_QUERY } from '~/graphql/clubOffers/appSales';

const pageSize = 10;

export type OffersQuestion = Omit<VariablesOf<typeof APP_SALES_QUERY>, 'page' | 'pageSize'>;

interface Asking {
  isAsked: boolean;
  /** Whether the list counts as one with offers until an answer tells. */
  isOpen: boolean;
}

/** One list of offers, page by page. */
export function useOfferList(question: OffersQuestion, { isAsked, isOpen }: Asking) {
  const queryResponse = useAppSalesQuery({
    variables: { page: 1, pageSize, ...question },
    skip: !isAsked,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const { data, isLoading, isRefetching, ...list } = usePagination({ queryResponse, pageSize });
  const answer = data?.appSales;
  // An empty department doesn't make an empty list. While an answer is missing the last one counts.
  const [hasOffers, setHasOffers] = useState(isOpen);
  if (answer && !question.departmentId && hasOffers !== answer.records > 0) setHasOffers(!hasOffers);
  return {
    ...list,
    offers: useMemo(() => answer?.appSales.filter((offer) => offer !== null) ?? [], [answer]),
    records: answer?.records ?? 0,
    isLoading: isLoading || isRefetching,
    hasOffers: isAsked && hasOffers,
  };
}
