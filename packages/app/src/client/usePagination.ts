import { NetworkStatus, type ApolloClient, type DocumentNode, type OperationVariables } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';

/** What is used of a watched query for the first page; the cache's rule for its field joins the pages. */
interface PagedQuery<Data> {
  data: Data | undefined;
  error?: unknown;
  networkStatus: NetworkStatus;
  variables: OperationVariables;
  client: ApolloClient;
  observable: {
    query: DocumentNode;
    getCurrentResult(): { data?: unknown; networkStatus: NetworkStatus };
  };
  refetch(): Promise<unknown>;
}

interface Pagination<Data> {
  /** A query for the first page: 1, or 0 where the gateway counts from there. */
  queryResponse: PagedQuery<Data>;
  pageSize: number;
  /** How many records there are, for answers that don't tell it themselves. */
  records?: number;
  /** A further page couldn't be had. */
  onError?: (error: unknown) => void;
}

/**
 * Pages through a list. Where it stands is read from the joined list itself, so it starts anew with every change
 * of the query's variables, and after another screen has loaded the same list.
 */
export function usePagination<Data extends object>({
  queryResponse,
  pageSize,
  records,
  onError,
}: Pagination<Data>) {
  const { data, error, networkStatus, variables, refetch, observable, client } = queryResponse;
  const [more, setMore] = useState<'idle' | 'loading' | 'failed' | 'ended'>('idle');
  /** How many entries there were when the page on its way was asked for. */
  const [heldBefore, setHeldBefore] = useState(0);
  const onItsWay = useRef<object>(null);
  const positionIn = (list: unknown) =>
    positionOf(list, { firstPage: variables.page ?? 1, pageSize, records });

  const { page, held, hasMore } = positionIn(data);
  // the client hands out the joined list a little after the page has come: until then it is still loading
  if (more === 'loading' && held > heldBefore) setMore('idle');

  const dropMore = () => {
    onItsWay.current = null;
    setMore('idle');
  };
  const question = JSON.stringify(variables);
  useEffect(() => dropMore, [question]);

  async function onFetchMore() {
    const current = observable.getCurrentResult();
    if (!current.data || onItsWay.current || isFirstPageLoading(current.networkStatus)) return;
    const { query } = observable;
    // Lists may call back from an earlier render, or before the latest page is drawn: the cache knows it. Asked as the
    // screen asks, it has the answer ready; in any other way it would read every record anew.
    const positionNow = () => positionIn(client.cache.readQuery({ query, variables }, true) ?? current.data);
    const last = positionNow();
    if (!last.hasMore) return;

    const request = {};
    onItsWay.current = request;
    setHeldBefore(last.held);
    setMore('loading');
    const isDropped = () => onItsWay.current !== request;
    try {
      const next = { query, variables: { ...variables, page: last.page + 1 } };
      const answer = await client.query({ ...next, fetchPolicy: 'no-cache' });
      if (isDropped()) return;
      client.cache.writeQuery({ ...next, data: answer.data });
      if (positionNow().held > last.held) onItsWay.current = null;
      else setMore('ended'); // whatever total the gateway tells; the request stays in the way of others
    } catch (reason) {
      if (isDropped()) return;
      onItsWay.current = null; // the next call asks for this page again
      setMore('failed');
      onError?.(reason);
    }
  }

  async function onRefetch() {
    // a list that has come near its end doesn't say so again when the first page returns as it was
    const isMoreDue = more === 'loading' || more === 'failed';
    dropMore();
    const request = {};
    onItsWay.current = request;
    await refetch().catch(() => {}); // the query tells its error
    if (onItsWay.current !== request) return;
    onItsWay.current = null;
    if (isMoreDue) void onFetchMore();
  }

  const isFirstPageOnItsWay = isFirstPageLoading(networkStatus);
  return {
    data,
    currentPage: page,
    hasMore: hasMore && more !== 'ended',
    /** Nothing is there yet: the first load, one with other variables, or another try after a failure. */
    isLoading: isFirstPageOnItsWay && !data,
    isRefetching: isFirstPageOnItsWay && Boolean(data),
    isLoadingMore: more === 'loading',
    /** There is nothing to show because the first page couldn't be had: `onRefetch` tries again. */
    hasFailed: !isFirstPageOnItsWay && !data && Boolean(error),
    /** A further page couldn't be had: `onFetchMore` tries again. */
    hasMoreFailed: more === 'failed',
    onRefetch,
    onFetchMore,
  };
}

const isFirstPageLoading = (status: NetworkStatus) =>
  [NetworkStatus.loading, NetworkStatus.setVariables, NetworkStatus.refetch].includes(status);

/** A paged answer tells in its one root field how much all pages hold together, in one of these ways. */
interface Answer {
  page?: number;
  pages?: number;
  records?: number;
  total?: number;
}

/** The last page that a joined list holds, the number of its entries, and whether there are more. */
function positionOf(
  data: unknown,
  { firstPage, pageSize, records }: { firstPage: number; pageSize: number; records?: number },
) {
  const answer: Answer | null | undefined = data && Object.values(data)[0];
  if (!answer) return { page: firstPage, held: 0, hasMore: false };

  const held = Object.values(answer).find(Array.isArray)?.length ?? 0;
  const total = answer.records ?? answer.total ?? records ?? Infinity;
  if (answer.page === undefined) {
    // After a deletion this leads to the last page once more, because the next entry has moved there.
    return { page: firstPage - 1 + Math.floor(held / pageSize), held, hasMore: held < total };
  }
  const pages = answer.pages ?? Math.ceil(total / pageSize);
  return { page: answer.page, held, hasMore: answer.page + 1 < firstPage + pages };
}
