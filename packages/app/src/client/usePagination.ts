import { NetworkStatus, type ApolloClient, type DocumentNode, type OperationVariables } from '@apollo/client';
import { useRef, useState } from 'react';

/** What is used of a watched query for page 1; the cache's rule for its field joins the pages. */
interface PagedQuery<Data> {
  data: Data | undefined;
  networkStatus: NetworkStatus;
  client: ApolloClient;
  observable: { query: DocumentNode };
  refetch(): Promise<unknown>;
  fetchMore(options: { variables: { page: number }; updateQuery: UpdatePages }): Promise<unknown>;
}

type UpdatePages = (
  joined: unknown,
  page: { fetchMoreResult: unknown; variables: OperationVariables },
) => never;

interface Pagination<Data> {
  queryResponse: PagedQuery<Data>;
  pageSize: number;
  /** How many records there are, for answers that don't tell it themselves. */
  records?: number;
}

export function usePagination<Data extends object>({ queryResponse, pageSize, records }: Pagination<Data>) {
  const { data, networkStatus, refetch, fetchMore, observable, client } = queryResponse;
  const [currentPage, setCurrentPage] = useState(1);
  // Lists may call back from an earlier render, which doesn't know the last page or the one on its way.
  const lastPage = useRef(1);
  const onItsWay = useRef<object>(null);

  const isLoading = networkStatus === NetworkStatus.loading;
  const isRefetching = networkStatus === NetworkStatus.refetch;

  const moveTo = (page: number) => {
    lastPage.current = page;
    setCurrentPage(page);
  };

  async function onFetchMore() {
    if (!data || isLoading || isRefetching || onItsWay.current) return;
    const page = lastPage.current + 1;
    if (page > Math.ceil((totalOf(data) ?? records ?? Infinity) / pageSize)) return;

    const request = {};
    onItsWay.current = request;
    const isDropped = () => onItsWay.current !== request;
    try {
      await fetchMore({
        variables: { page },
        updateQuery: (_, { fetchMoreResult, variables }) => {
          if (!isDropped())
            client.cache.writeQuery({ query: observable.query, variables, data: fetchMoreResult });
          return undefined as never; // the cache has joined the pages
        },
      });
      if (!isDropped()) moveTo(page);
    } catch {
      // The page number stays, so the next call asks for this page again.
    }
    if (!isDropped()) onItsWay.current = null;
  }

  async function onRefetch() {
    const pageBefore = lastPage.current;
    onItsWay.current = null;
    moveTo(1);
    try {
      await refetch();
    } catch {
      moveTo(pageBefore); // and the joined list is still there
    }
  }

  return {
    data,
    currentPage,
    isLoading,
    isRefetching,
    isLoadingMore: networkStatus === NetworkStatus.fetchMore,
    onRefetch,
    onFetchMore,
  };
}

/** Paged answers tell in their one root field how many records all pages have together. */
function totalOf(data: object): number | undefined {
  const [page] = Object.values(data);
  return page?.records;
}
