import { NetworkStatus, type ApolloClient, type DocumentNode, type OperationVariables } from '@apollo/client';
import { visit, type OperationDefinitionNode } from 'graphql';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { lastMessages } from '~/utils/lastMessages';
import { gql } from './gql';

/** The parts of a `useQuery` result that are used here. The cache's rule for the field joins the pages. */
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
  /** The query for the first page. That is 1, or 0 where the gateway counts from 0. */
  queryResponse: PagedQuery<Data>;
  pageSize: number;
  /** The total number of records, if the answers don't tell it. */
  records?: number;
  /** Called when a further page couldn't be loaded. */
  onError?: (error: unknown) => void;
}

/**
 * Loads a list page by page. The next page follows from the list in the cache, so it is also right after the variables
 * have changed, and after another screen has loaded more of the same list.
 */
export function usePagination<Data extends object>({
  queryResponse,
  pageSize,
  records,
  onError,
}: Pagination<Data>) {
  const { data, error, networkStatus, variables, refetch, observable, client } = queryResponse;
  const [more, setMore] = useState<'idle' | 'loading' | 'failed' | 'ended'>('idle');
  /** The number of entries at the moment when the next page was requested. */
  const [heldBefore, setHeldBefore] = useState(0);
  const pending = useRef<object>(null);
  const [messages] = useState(lastMessages);
  /** The next page is to be loaded as soon as the first one has been loaded again. */
  const isDue = useRef(false);
  const endsQuery = useMemo(() => pageEndsQuery(observable.query), [observable.query]);
  const positionIn = (list: unknown) => {
    const ends = client.cache.readQuery({ query: endsQuery, variables }, true);
    return positionOf(list, ends, { firstPage: variables.page ?? 1, pageSize, records });
  };

  const { page, held, hasMore } = positionIn(data);
  // The joined list arrives a little later than the page's answer. Until then the page counts as loading.
  if (more === 'loading' && held > heldBefore) setMore('idle');

  const dropMore = () => {
    pending.current = null;
    isDue.current = false;
    setMore('idle');
  };
  // other variables mean another list: a page that is still on its way doesn't belong to it
  const currentVariables = JSON.stringify(variables);
  useEffect(() => dropMore, [currentVariables]);

  async function onFetchMore() {
    const current = observable.getCurrentResult();
    if (!current.data || pending.current) return;
    if (isFirstPageLoading(current.networkStatus)) {
      isDue.current = true;
      return;
    }
    const { query } = observable;
    // A list may call a function of an earlier render, or call before the latest page is drawn, so the position comes
    // from the cache. `optimistic` is true as in `useQuery`: the cache then has the result at hand, and needn't read
    // every record again.
    const positionNow = () => positionIn(client.cache.readQuery({ query, variables }, true) ?? current.data);
    const last = positionNow();
    if (!last.hasMore) return;

    const request = {};
    pending.current = request;
    messages.hide();
    setHeldBefore(last.held);
    setMore('loading');
    const isDropped = () => pending.current !== request;
    try {
      const next = { query, variables: { ...variables, page: last.page + 1 } };
      const answer = await client.query({ ...next, fetchPolicy: 'no-cache' });
      if (isDropped()) return;
      client.cache.writeQuery({ ...next, data: answer.data });
      if (positionNow().held > last.held) pending.current = null;
      // An empty page ends the list, whatever total the gateway names. The request stays pending, which blocks others.
      else setMore('ended');
    } catch (reason) {
      if (isDropped()) return;
      pending.current = null; // the next call asks for this page again
      setMore('failed');
      messages.remember(() => onError?.(reason));
    }
  }

  async function onRefetch() {
    const isMoreDue = more === 'loading' || more === 'failed';
    dropMore();
    isDue.current = isMoreDue;
    await refetch().catch(() => {}); // `error` of the query holds the failure
  }

  const isFirstPagePending = isFirstPageLoading(networkStatus);
  // The list component asks for more only when its rows change. If the first page returns unchanged, it wouldn't ask
  // again for a page that is due.
  const fetchDuePage = useEffectEvent(() => {
    if (!isDue.current) return;
    isDue.current = false;
    void onFetchMore();
  });
  useEffect(() => {
    if (!isFirstPagePending) fetchDuePage();
  }, [isFirstPagePending]);

  return {
    data,
    currentPage: page,
    hasMore: hasMore && more !== 'ended',
    /** There is no data yet: on the first load, with new variables, or on another try after a failure. */
    isLoading: isFirstPagePending && !data,
    isRefetching: isFirstPagePending && Boolean(data),
    isLoadingMore: more === 'loading',
    /** The first page couldn't be loaded, and there is nothing to show. `onRefetch` tries again. */
    hasFailed: !isFirstPagePending && held === 0 && Boolean(error),
    /** A further page couldn't be loaded. `onFetchMore` tries again. */
    hasMoreFailed: more === 'failed',
    onRefetch,
    onFetchMore,
  };
}

const isFirstPageLoading = (status: NetworkStatus) =>
  [NetworkStatus.loading, NetworkStatus.setVariables, NetworkStatus.refetch].includes(status);

const { selectionSet } = gql('{ pageEnds }').definitions[0] as OperationDefinitionNode;

/** Makes a query for what only the cache knows of the same list: where its pages end. */
const pageEndsQuery = (query: DocumentNode): DocumentNode =>
  visit(query, { Field: (field) => field.selectionSet && { ...field, selectionSet } });

/** The parts of a paged answer that tell how much there is. Each gateway field uses one of these ways. */
interface Answer {
  page?: number | null;
  pages?: number | null;
  records?: number | null;
  total?: number | null;
  /** Comes from the cache, not from the gateway. */
  pageEnds?: number[];
}

const answerIn = (data: unknown): Answer | null | undefined => data && Object.values(data)[0];

/** Where a joined list stands: its last page, the number of its entries, and whether there are more. */
function positionOf(
  data: unknown,
  cached: unknown,
  { firstPage, pageSize, records }: { firstPage: number; pageSize: number; records?: number },
) {
  const answer = answerIn(data);
  if (!answer) return { page: firstPage, held: 0, hasMore: false };

  const held = Object.values(answer).find(Array.isArray)?.length ?? 0;
  // After a deletion this requests the last page again, because the next entry has moved there. A list that an earlier
  // version of the app has saved has no ends.
  const ends = answerIn(cached)?.pageEnds;
  const saved = answer.page ?? firstPage - 1 + Math.floor(held / pageSize);
  const page = ends ? firstPage - 1 + ends.filter((end) => end <= held).length : saved;
  const total = answer.records ?? answer.total ?? records ?? Infinity;
  const pages = answer.pages ?? Infinity;
  return { page, held, hasMore: held < total && page + 1 < firstPage + pages };
}
