/*
 * Tests the callbacks of queryHook through usePointsQuery, with a real client and cache but a link
 * that answers from a fixed list. The callbacks record what they are told, so the final list shows
 * which events reached them and in what order.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Observable } from 'rxjs';
import { POINTS_QUERY, usePointsQuery } from './points/points';

const points = (total: number) => ({
  points: { __typename: 'PointsBalance', total, updated_at: '2024-05-02' },
});

test('a query calls back for every answer and every failure, but not for changes of the cache', async () => {
  // One entry for each request: the first load, then two refetches.
  const answers = [{ data: points(10) }, { errors: [{ message: 'Sem saldo' }] }, { data: points(20) }];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(
      () =>
        new Observable((observer) => {
          // Takes the next answer off the list, so an extra request would find none left.
          observer.next(answers.shift()!);
          observer.complete();
        }),
    ),
  });
  const told: (string | number | undefined)[] = [];
  const { result } = await renderHook(
    () =>
      usePointsQuery({
        onCompleted: (data) => told.push(data.points?.total),
        onError: (error) => told.push(error.message),
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  await waitFor(() => expect(told).toEqual([10]));

  // The component must see 15, yet told must not, which the last expectation proves.
  await act(() => void client.writeQuery({ query: POINTS_QUERY, data: points(15) }));
  expect(result.current.data?.points?.total).toBe(15);

  // This refetch gets the error and rejects; the catch keeps that from failing the test.
  await act(() => result.current.refetch().catch(() => undefined));
  await act(() => result.current.refetch());
  // No 15 between 10 and the error: the cache write made no call.
  expect(told).toEqual([10, 'Sem saldo', 20]);
});
