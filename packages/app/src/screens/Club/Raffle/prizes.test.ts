/*
 * Checks the rules for draw dates, result states and winners with a fixed clock. `prize` builds
 * just the three fields these rules read, and the cast covers the rest.
 */
import { hasWon, inOrder, nextDraw, stateOf, type RafflePrize } from './prizes';

const prize = (raffle_date: string, status: RafflePrize['status'], ...documents: string[]) =>
  ({ raffle_date, status, winners: documents.map((document_no) => ({ document_no })) }) as RafflePrize;

// Months count from zero, so this is 10 June 2024 at 23:30 local time. At UTC-3 it is already 11
// June in UTC, so a comparison of UTC days would fail here.
beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 5, 10, 23, 30) }));
afterAll(() => jest.useRealTimers());

test('the label of the next draw depends on the number of draws, and on those before it', () => {
  const [first, second] = [
    prize('2024-06-20', 'AWAITING_RAFFLE_DATE'),
    prize('2024-06-12', 'AWAITING_RAFFLE_DATE'),
  ];
  const given = prize('2024-06-03', 'GIVEN');
  expect(nextDraw([first])).toEqual({ label: 'single', date: '20/06/2024' });
  expect(nextDraw([first, second])).toEqual({ label: 'first', date: '12/06/2024' });
  // Two of the three prizes still wait for their draw, and 2 < 3 gives 'next'. Without the given
  // prize it would be 2 of 2, and so 'first'.
  expect(nextDraw([first, given, second])).toEqual({ label: 'next', date: '12/06/2024' });
  expect(nextDraw([given])).toBeNull();
  expect(nextDraw([prize('', 'AWAITING_RAFFLE_DATE')])).toBeNull();
  expect(inOrder([first, given, second])).toEqual([given, second, first]);
});

test.each([
  ['AWAITING_RAFFLE_DATE', '2024-06-11', null, 'coming_soon', false],
  ['AWAITING_RAFFLE_DATE', '2024-06-10', 'coming_soon', 'coming_soon', false],
  ['PROCESSING_WINNERS', '2024-06-09', 'finished', 'coming_soon', false],
  ['GIVEN', '2024-06-09', 'finished', 'finished', true],
  ['GIVEN', '2024-06-10T00:00:00Z', 'coming_soon', 'coming_soon', true],
] as const)('%s with its draw on %s', (status, date, title, description, isOpen) =>
  expect(stateOf(prize(date, status))).toEqual({ title, description, isOpen }),
);

test('a winner is known by the digits of the document', () => {
  // The second winner has no digits in the document. An empty document of the customer would equal
  // it if `hasWon` didn't rule that out first.
  const given = prize('2024-06-03', 'GIVEN', '529.982.247-25', '');
  expect([hasWon(given, '52998224725'), hasWon(given, '11144477735'), hasWon(given, '')]).toEqual([
    true,
    false,
    false,
  ]);
});
