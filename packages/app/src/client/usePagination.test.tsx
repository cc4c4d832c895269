import { act, renderHook } from '@testing-library/react-native';
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { Subject } from 'rxjs';
import { cacheTypePolicies } from './typePolicies';
import { usePagination } from './usePagination';

const HISTORY = gql`
  query ($page: Int) {
    getPointsHistory(page: $page) {
      items
      records
      page
    }
  }
`;

/** A statement of 45 entries on 3 pages, whose gateway answers when the test says so. */
async function openStatement(records: number | undefined = 45) {
  const questions: { page: number; answer: Subject<ApolloLink.Result> }[] = [];
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    questions.push({ page: variables.page, answer });
    return answer;
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache({ typePolicies: cacheTypePolicies }) });
  const { result } = await renderHook(
    () => {
      const queryResponse = useQuery<{ getPointsHistory: { items: string[]; records?: number } }>(HISTORY, {
        variables: { page: 1 },
        fetchPolicy: 'network-only',
        nextFetchPolicy: 'cache-first',
      });
      return usePagination({ queryResponse, pageSize: 20 });
    },
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );

  const settle = (change: () => void) =>
    act(async () => {
      change();
      await new Promise((resolve) => setTimeout(resolve)); // the client tells its watchers in a later turn
    });
  const answer = (page: number, item = `page ${page}`) =>
    settle(() => {
      const question = questions.findLast((asked) => asked.page === page);
      question?.answer.next({
        data: { getPointsHistory: { __typename: 'History', items: [item], records, page } },
      });
      question?.answer.complete();
    });
  return {
    answer,
    fail: () => settle(() => questions.at(-1)?.answer.error(new TypeError('Network request failed'))),
    more: () => settle(() => void result.current.onFetchMore()),
    refetch: () => settle(() => void result.current.onRefetch()),
    asked: () => questions.map(({ page }) => page),
    shown: () => [result.current.currentPage, ...(result.current.data?.getPointsHistory.items ?? [])],
    state: () => result.current,
  };
}

it('asks for one page after another until the last', async () => {
  const statement = await openStatement();
  expect(statement.state().isLoading).toBe(true);
  await statement.more();
  await statement.answer(1);
  await statement.more();
  await statement.more();
  expect(statement.state().isLoadingMore).toBe(true);
  await statement.answer(2);
  await statement.more();
  await statement.answer(3);
  await statement.more();

  expect(statement.asked()).toEqual([1, 2, 3]);
  expect(statement.shown()).toEqual([3, 'page 1', 'page 2', 'page 3']);
});

it('asks again for a page that failed', async () => {
  const statement = await openStatement();
  await statement.answer(1);
  await statement.more();
  await statement.fail();
  expect(statement.shown()).toEqual([1, 'page 1']);
  await statement.more();
  await statement.answer(2);
  expect(statement.shown()).toEqual([2, 'page 1', 'page 2']);
});

it('starts over, and drops a page that was still on its way', async () => {
  const statement = await openStatement();
  await statement.answer(1);
  await statement.more();
  await statement.refetch();
  expect(statement.state().isRefetching).toBe(true);
  await statement.answer(2);
  await statement.answer(1, 'news');
  expect(statement.shown()).toEqual([1, 'news']);
  await statement.more();
  await statement.answer(2);
  expect(statement.shown()).toEqual([2, 'news', 'page 2']);
});

it('goes on without a known total', async () => {
  const statement = await openStatement(undefined);
  await statement.answer(1);
  await statement.more();
  expect(statement.asked()).toEqual([1, 2]);
});
