/*
 * Rerenders the hook with a changed count, then a changed name, and compares object and function
 * identity.
 */
import { renderHook } from '@testing-library/react-native';
import { useSteadyValue } from './useSteadyValue';

test('the object changes only with its data, and its functions always run their latest version', async () => {
  const { result, rerender } = await renderHook(
    ({ name, count }: { name: string; count: number }) => useSteadyValue({ name, tell: () => count }),
    { initialProps: { name: 'cart', count: 1 } },
  );
  const first = result.current;

  await rerender({ name: 'cart', count: 2 });
  // `count` is no field of the value, only something `tell` reads, so the object stays the same.
  expect(result.current).toBe(first);
  expect(first.tell()).toBe(2);

  await rerender({ name: 'order', count: 3 });
  // Functions are equal here only by identity, so this also proves that `tell` was kept.
  expect(result.current).toEqual({ name: 'order', tell: first.tell });
  expect(first.tell()).toBe(3);
});
