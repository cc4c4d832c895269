import type { VariablesOf } from 'gql.tada';
import { useMemo } from 'react';
import { usePagination } from '~/client/usePagination';
import { useAppSalesQuery, type APP_SALES_QUERY } from '~/graphql/clubOffers/appSales';

const pageSize = 10;

export type OffersQuestion = Omit<VariablesOf<typeof APP_SALES_QUERY>, 'page' | 'pageSize'>;

interface Asking {
  isAsked: boolean;
  /** Whether there are offers in it, as long as no answer has told. */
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
  // while another question is on its way, or has failed, the last answer counts
  const known = answer ?? queryResponse.previousData?.appSales;
  return {
    ...list,
    offers: useMemo(() => answer?.appSales.filter((offer) => offer !== null) ?? [], [answer]),
    records: answer?.records ?? 0,
    isLoading: isLoading || isRefetching,
    hasOffers: isAsked && (known ? known.records > 0 : isOpen),
  };
}
