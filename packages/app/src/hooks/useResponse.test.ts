/*
 * Feeds the same three results, one loading and two settled, to the mutation hook and the query
 * hook, and compares which handlers each calls.
 */
import { renderHook } from '@testing-library/react-native';
import { useMutationResponse, useQueryResponse } from './useResponse';

const error = new Error('Partly');

test.each([
  ['a mutation', useMutationResponse, ['Partly', 'first']],
  ['a query', useQueryResponse, ['Partly', 'first', 'second']],
])('%s calls its handlers when the result has arrived', async (_, useResponse, expected) => {
  const told: string[] = [];
  const handlers = { onSuccess: (data: string) => told.push(data), onError: () => told.push(error.message) };
  const { rerender } = await renderHook(
    (result: Parameters<typeof useResponse<string>>[0]) => useResponse(result, handlers),
    {
      initialProps: { loading: true },
    },
  );
  expect(told).toEqual([]);
  await rerender({ loading: false, error, data: 'first' });
  // Only `data` changes here while `loading` stays false, so the mutation hook's effect doesn't
  // run again and 'second' reaches the query's handler alone.
  await rerender({ loading: false, data: 'second' });
  expect(told).toEqual(expected);
});
