/*
 * Tests the hook against a map that stands in for the tab's storage: what it begins with for
 * missing, broken, misshapen and valid text, and what it holds after a write.
 */
import { act, renderHook } from '@testing-library/react-native';
import { isNumber, isObject, isText } from '~/utils/readJson';
import { useSessionStorage } from './useSessionStorage';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`.
 */
const mockStored = new Map<string, string>();
jest.mock('~/platform/tabStorage', () => ({
  tabStorage: {
    read: (key: string) => mockStored.get(key) ?? null,
    // The key 'full' acts as storage without room: it gives false and stores nothing.
    write: (key: string, text: string) => key !== 'full' && Boolean(mockStored.set(key, text)),
  },
}));

test.each([
  ['nothing yet', null, 1],
  ['what is no JSON', '{', 1],
  ['what is of another shape', '{"page":"2"}', 1],
  ['a value', '{"page":2}', { page: 2 }],
])('begins with %s', async (_, stored, value) => {
  // The map outlives each case, so the last one's text must go first.
  mockStored.clear();
  if (stored) mockStored.set('place', stored);
  const { result } = await renderHook(() =>
    useSessionStorage<unknown>('place', 1, isObject({ page: isNumber })),
  );
  expect(result.current[0]).toEqual(value);
});

test('a new value is used even if there is no room to store it', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  for (const key of ['place', 'full']) {
    const { result } = await renderHook(() => useSessionStorage(key, 'a', isText));
    await act(async () => result.current[1]('b'));
    expect([result.current[0], mockStored.get(key)]).toEqual(['b', key === 'full' ? undefined : '"b"']);
  }
});
