/*
 * Drives the pagination hook against a real Apollo client and cache, with a link whose answers are
 * released by hand. A test opens a list, triggers an action, answers or fails a recorded request,
 * and then compares the pages asked for and the entries shown. The list's own actions run through
 * `settle`, so the client's notifications and the renders they cause are done before the state is
 * read. The cache gets the app's type policies, because the pages are joined there and not in the
 * hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { ApolloClient, ApolloLink, gql, InMemoryCache, type DocumentNode } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { Subject } from 'rxjs';
import { allPages, cacheTypePolicies } from './typePolicies';
import { usePagination } from './usePagination';

type Variables = { page: number; pageSize?: number; search?: string };
type Entries = Record<string, unknown>;

const PRODUCTS = gql`
  query ($page: Int, $pageSize: Int, $search: String) {
    ecommerceProducts(page: $page, pageSize: $pageSize, search: $search) {
      products
      records
      page
    }
  }
`;
/** The gateway sends only one of the three products at a time, although more are asked for. It is named after its page. */
const products = ({ page }: Variables, name = `page ${page}`): Entries => ({
  ecommerceProducts: { __typename: 'Products', products: [name], records: 3, page },
});

/** Opens a list. The test decides when the gateway answers. */
async function openList(query: DocumentNode = PRODUCTS, variables: Variables = { page: 1 }) {
  // Holds the requests in the order they were sent and keeps answered ones too, since the tests
  // also check that nothing was asked for twice.
  const requests: { variables: Variables; answer: Subject<ApolloLink.Result> }[] = [];
  const link = new ApolloLink((operation) => {
    const answer = new Subject<ApolloLink.Result>();
    requests.push({ variables: operation.variables as Variables, answer });
    return answer;
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache({ typePolicies: cacheTypePolicies }) });
  const { result, rerender } = await renderHook(
    (asked: Variables) => {
      // `cache-first` after the first request lets the query follow what further pages write to
      // the cache, instead of asking for the first page again.
      const queryResponse = useQuery<Record<string, Entries>>(query, {
        variables: asked,
        fetchPolicy: 'network-only',
        nextFetchPolicy: 'cache-first',
      });
      return usePagination({ queryResponse, pageSize: 20 });
    },
    {
      initialProps: variables,
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );

  const settle = (change: () => unknown) =>
    act(async () => {
      await change();
      // the client notifies its watchers some turns later
      for (let turn = 0; turn < 4; turn++) await new Promise((resolve) => setTimeout(resolve));
    });
  const send = ({ answer }: (typeof requests)[number], data: Entries) => {
    answer.next({ data });
    answer.complete();
  };
  // A page can be requested again after a refetch, so the newest request counts. A page that was
  // never asked for makes the test throw here.
  const latest = (page: number) => requests.filter((request) => request.variables.page === page).at(-1)!;
  return {
    client,
    /** Answers the latest request for a page. */
    answer: (page: number, name?: string) => settle(() => send(latest(page), products({ page }, name))),
    answerWith: (data: Entries) => settle(() => send(requests.at(-1)!, data)),
    /** The list component can ask for more before the rows of the last page are drawn. */
    moreTwiceInARow: (page: number) =>
      settle(async () => {
        // The promise ends once page 2 is in the cache. The second call follows at once, before
        // `settle` gives the client its turns to notify the watchers.
        const request = result.current.onFetchMore();
        send(latest(page), products({ page }));
        await request;
        void result.current.onFetchMore();
      }),
    fail: () => settle(() => requests.at(-1)?.answer.error(new TypeError('Network request failed'))),
    more: () => settle(() => void result.current.onFetchMore()),
    refetch: () => settle(() => void result.current.onRefetch()),
    ask: (asked: Variables) => settle(() => rerender(asked)),
    asked: () => requests.map((request) => request.variables.page),
    // The list has another name in each query (`products`, `items`, `results`), so the first array
    // in the field is taken. Without data the result is empty.
    shown: () =>
      Object.values(result.current.data ?? {}).flatMap((page) => Object.values(page).find(Array.isArray)),
    state: () => result.current,
  };
}

it('loads one page after another until the last', async () => {
  const list = await openList();
  expect(list.state().isLoading).toBe(true);
  // There is no data yet, so this call is dropped and isn't made up for later.
  await list.more();
  await list.answer(1);
  // This handler comes from a render with one entry. Called after page 2 has arrived, it must
  // still ask for page 3, which works because the hook reads its position from the cache.
  const onFetchMoreOfEarlierRender = list.state().onFetchMore;
  await list.more();
  await list.more();
  expect(list.state().isLoadingMore).toBe(true);
  await list.answer(2);
  await act(async () => void onFetchMoreOfEarlierRender());
  await list.answer(3);
  // Three of three records are held, so this sends nothing.
  await list.more();

  expect(list.asked()).toEqual([1, 2, 3]);
  expect(list.shown()).toEqual(['page 1', 'page 2', 'page 3']);
  expect(list.state()).toMatchObject({ currentPage: 3, hasMore: false, isLoadingMore: false });
});

it('loads no page twice when the list asks for more at once', async () => {
  const list = await openList();
  await list.answer(1);
  await list.moreTwiceInARow(2);
  expect(list.asked()).toEqual([1, 2, 3]);
});

it('loads a page again that has failed', async () => {
  const list = await openList();
  await list.fail();
  expect(list.state()).toMatchObject({ hasFailed: true, isLoading: false });
  await list.refetch();
  expect(list.state()).toMatchObject({ hasFailed: false, isLoading: true });
  await list.answer(1);

  await list.more();
  await list.fail();
  // One entry is still held, so the failure belongs to the further page alone. `currentPage` stays
  // 1, which makes the next call ask for page 2 again.
  expect(list.state()).toMatchObject({ hasFailed: false, hasMoreFailed: true, currentPage: 1 });
  await list.more();
  await list.answer(2);
  expect(list.shown()).toEqual(['page 1', 'page 2']);
  expect(list.state().hasMoreFailed).toBe(false);

  await list.refetch();
  await list.fail();
  expect(list.shown()).toEqual(['page 1', 'page 2']);
});

it('doesn’t call a list empty that was empty before and can’t be had now', async () => {
  const list = await openList();
  // An empty answer is still data. `hasFailed` therefore depends on the number of entries held
  // together with an error, not on missing data.
  await list.answerWith({ ecommerceProducts: { __typename: 'Products', products: [], records: 0, page: 1 } });
  expect(list.state().hasFailed).toBe(false);
  await list.refetch();
  await list.fail();
  expect(list.state().hasFailed).toBe(true);
});

it('starts over after a refetch, and then loads the page that was still pending', async () => {
  const list = await openList();
  await list.answer(1);
  await list.more();
  await list.refetch();
  expect(list.state().isRefetching).toBe(true);
  // This answers the request that the refetch has dropped. It must not reach the cache, or the old
  // page 2 would be joined to the new list.
  await list.answer(2);
  await list.answer(1, 'news');
  expect(list.shown()).toEqual(['news']);
  await list.answer(2);
  expect(list.shown()).toEqual(['news', 'page 2']);
  // No further page is loading or failed now, so this refetch leaves nothing due, and page 1 is
  // the last request.
  await list.refetch();
  await list.answer(1);
  expect(list.asked()).toEqual([1, 2, 1, 2, 1]);
});

it('loads the next page after a reload during which it was asked for', async () => {
  const list = await openList();
  await list.answer(1);
  await list.more();
  await list.answer(2);
  await list.refetch();
  // During a reload the call is only noted as due. Page 2 is requested when page 1 has returned,
  // even though page 1 is unchanged.
  await list.more();
  expect(list.asked()).toEqual([1, 2, 1]);
  await list.answer(1);
  await list.answer(2);
  expect(list.asked()).toEqual([1, 2, 1, 2]);
  expect(list.shown()).toEqual(['page 1', 'page 2']);
});

it('starts over with another search term, and ignores late answers to the former one', async () => {
  const list = await openList();
  await list.answer(1);
  await list.more();
  await list.answer(2);
  await list.more();
  await list.ask({ page: 1, search: 'arroz' });
  expect(list.state()).toMatchObject({ isLoading: true, isLoadingMore: false });
  await list.answer(1, 'arroz');
  // Page 3 was requested only for the former list, so this is its late answer. The change of
  // variables has already dropped that request.
  await list.answer(3);
  expect(list.shown()).toEqual(['arroz']);
  await list.more();
  await list.answer(2, 'more arroz');

  expect(list.asked()).toEqual([1, 2, 3, 1, 2]);
  expect(list.shown()).toEqual(['arroz', 'more arroz']);
});

const page = (root: string, fields: string) =>
  gql(`query ($page: Int, $pageSize: Int) { ${root}(page: $page, pageSize: $pageSize) { ${fields} } }`);

// Each row has the root field, a description, the first answer and the pages that should be
// requested. With `pages: 2`, page 1 has a successor because 1 + 1 < 1 + 2, but page 2 has none
// because 2 + 1 is not less than 3.
it.each<[string, string, Entries, number[]]>([
  ['orders', 'has the number of pages', { page: 1, pages: 2, results: ['a'] }, [1, 2]],
  [
    'greenCouponUserCoupons',
    'counts its pages from 0 and has a total',
    { page: 0, total: 2, items: ['a'] },
    [0, 1],
  ],
  ['getPointsHistory', 'has no total', { page: 1, items: ['a'] }, [1, 2, 3]],
  ['walletBenefits', 'has a total that is too high', { page: 1, records: 90, items: [] }, [1, 2]],
  ['shoppingListItems', 'has no page number', { records: 2, items: ['a'] }, [1, 2]],
  ['economizometerItems', 'leaves its page number out', { page: null, records: 3, items: ['a'] }, [1, 2, 3]],
])('reads the end of %s, which %s', async (root, _, first, pages) => {
  // The first page requested is also the number from which the hook counts. Answers hold at most
  // one entry for a page size of 20, so dividing the entries by the size couldn't tell the page.
  const list = await openList(page(root, Object.keys(first).join(' ')), { page: pages[0], pageSize: 20 });
  await list.answerWith({ [root]: { __typename: 'Page', ...first } });
  // Both rounds run in every case. Where the list has already ended, `answerWith` reaches a
  // request that is complete, and the subject ignores the repeated answer.
  for (const next of [1, 2]) {
    await list.more();
    await list.answerWith({
      [root]: {
        __typename: 'Page',
        ...first,
        ...(typeof first.page === 'number' && { page: pages[0] + next }),
      },
    });
  }
  expect(list.asked()).toEqual(pages);
});

it.each(['before', 'after'])('skips no entry when one is deleted %s a short page comes', async (moment) => {
  const ITEMS = page('shoppingListItems', 'records items');
  const entries = Array.from({ length: 45 }, (_, index) => index);
  // Pages are short: 16 entries come although 20 are asked for. `records` is read at each call, so
  // it falls from 45 to 44 after the deletion.
  const answer = (from: number, to = from + 16) => ({
    shoppingListItems: { __typename: 'Items', records: entries.length, items: entries.slice(from, to) },
  });
  const list = await openList(ITEMS, { page: 1, pageSize: 20 });
  await list.answerWith(answer(0));
  await list.more();
  // Taken before the deletion, so in the `before` case the gateway's answer still shows the old
  // order when it arrives.
  const second = answer(16);
  if (moment === 'after') await list.answerWith(second);

  entries.splice(7, 1);
  const variables = { page: allPages, pageSize: 20 };
  // One entry less than the one or two pages loaded so far. With page ends at 16 and 32, 31
  // entries complete only page 1, so page 2 is asked for again and brings the entry that moved
  // into it.
  const data = answer(0, moment === 'after' ? 31 : 15);
  await act(async () => void list.client.writeQuery({ query: ITEMS, variables, data }));
  if (moment === 'before') await list.answerWith(second);
  await list.more();
  await list.answerWith(answer(16));
  await list.more();
  await list.answerWith(answer(32));
  // All 44 entries are held, so no request follows.
  await list.more();

  expect(list.asked()).toEqual([1, 2, 2, 3]);
  expect(list.shown()).toEqual(entries);
});

it('goes on with a list that an earlier version of the app has saved', async () => {
  const list = await openList();
  const short = { __typename: 'Products', products: Array(18).fill('a'), records: 45 };
  await list.answerWith({ ecommerceProducts: { ...short, page: 1 } });
  // Cuts the page ends out of the serialized cache. They are plain numbers, so the first closing
  // bracket ends the array.
  const saved = JSON.stringify(list.client.extract()).replace(/,"pageEnds":[^\]]*\]/, '');
  await act(async () => void list.client.cache.restore(JSON.parse(saved)));
  for (const page of [2, 3]) {
    await list.more();
    await list.answerWith({ ecommerceProducts: { ...short, page } });
  }
  // The list grows from 18 to 36 and 54 entries. Only the last count reaches the 45 records.
  expect(list.asked()).toEqual([1, 2, 3]);
  expect(list.shown()).toHaveLength(54);
});
