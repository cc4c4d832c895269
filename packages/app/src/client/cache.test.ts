/*
 * Checks when the cache is saved and what is left out, with a fake clock and a spy that still
 * writes to the storage. `choose` makes a small change.
 */
import { gql } from '@apollo/client';
import { storage } from '~/platform/storage';
import { initCache } from './cache';

const write = jest.spyOn(storage, 'write');
const choose = (cache: ReturnType<typeof initCache>, screenOpen: string) =>
  cache.writeQuery({ query: gql('{ screenOpen }'), data: { screenOpen } });

beforeEach(() => {
  jest.useFakeTimers();
  write.mockClear();
});
afterEach(() => jest.useRealTimers());

it('is saved at most once a second, and only after a real change', () => {
  const cache = initCache();
  // Three changes share one timer and so one write.
  ['in_place', 'ecommerce', 'in_place'].forEach((half) => choose(cache, half));
  expect(write).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(write).toHaveBeenCalledTimes(1);
  // The same value again leaves nothing new to save.
  choose(cache, 'in_place');
  jest.advanceTimersByTime(5000);
  expect(write).toHaveBeenCalledTimes(1);
});

it('is saved without its lists when the device has little room left', () => {
  const cache = initCache({}, 'other');
  // The first write reports failure, so the cache goes on to a smaller snapshot, without the
  // orders.
  write.mockImplementationOnce(() => false);
  cache.writeQuery({ query: gql('{ orders }'), data: { orders: { results: [1] } } });
  choose(cache, 'ecommerce');
  jest.advanceTimersByTime(1000);
  expect(storage.read('other')).toContain('ecommerce');
  expect(storage.read('other')).not.toContain('orders');
});

it('is never saved without a name', () => {
  choose(initCache({}, null), 'ecommerce');
  jest.advanceTimersByTime(5000);
  expect(write).not.toHaveBeenCalled();
});
