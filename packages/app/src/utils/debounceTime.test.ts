/*
 * Checks on a fake clock that a repeated call replaces only the waiting action of its own name.
 */
import { debounceTime } from './debounceTime';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the last call of each name runs', () => {
  const done: string[] = [];
  const later = (what: string, delay?: number, name?: string) =>
    debounceTime(() => done.push(what), delay, name);

  later('rice 1', 400, 'rice');
  later('beans 1', 400, 'beans');
  later('unnamed');
  // The unnamed call has the default delay of 300, so it is still waiting at 299.
  jest.advanceTimersByTime(299);
  expect(done).toEqual([]);

  // This restarts rice at 299, making it due at 699, after beans at 400.
  later('rice 2', 400, 'rice');
  jest.advanceTimersByTime(1);
  expect(done).toEqual(['unnamed']);

  jest.runAllTimers();
  expect(done).toEqual(['unnamed', 'beans 1', 'rice 2']);
});
