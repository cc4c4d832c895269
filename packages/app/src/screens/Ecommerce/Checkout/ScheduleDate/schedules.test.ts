/*
 * Checks how deliverySchedules turns a gateway answer into freights with days and prices, and how
 * findRange finds chosen hours again by their key. The tests share one answer with a single
 * freight and change only the cart's value or the freight's id.
 */
import { deliverySchedules, findRange } from './schedules';

const range = (id: string, price: number | null, disabled = false) => ({
  id,
  fromTime: '08:00',
  toTime: '10:00',
  price,
  disabled,
});

/**
 * The first day has null hours and so becomes disabled. The second has one range for each case: an
 * own price, a price of 0, no price, and disabled.
 */
const answer = {
  pickupOnlyProducts: [],
  deliveries: [
    {
      id: 'van',
      name: 'Programada',
      description: null,
      deliveryPrice: 11.9,
      minOrderPrice: 80,
      pickupOnlyProductsAllowed: false,
      scheduleDates: [
        { date: '2026-08-05T00:00:00.000Z', scheduleTimeRanges: null },
        {
          date: '2026-08-06T00:00:00.000Z',
          scheduleTimeRanges: [
            range('own', 2.9),
            range('free', 0),
            range('none', null),
            range('full', 0, true),
          ],
        },
      ],
    },
  ],
};

test('hours without a price show the freight’s, and add nothing to it', () => {
  const [{ scheduleDates }] = deliverySchedules(answer, 80);
  expect(scheduleDates.map(({ disabled }) => disabled)).toEqual([true, false]);
  const costs = scheduleDates[1].scheduleTimeRanges.map(({ price, fee }) => [price, fee]);
  // Only a null price falls back to the freight's 11.9, with a fee of 0. A price of 0 stays 0. The
  // disabled range is cut off by the slice.
  expect(costs.slice(0, 3)).toEqual([
    [2.9, 2.9],
    [0, 0],
    [11.9, 0],
  ]);
});

test('freights without an id are told apart by their position', () => {
  const [van] = answer.deliveries;
  const nameless = { ...answer, deliveries: [van, van].map((freight) => ({ ...freight, id: null })) };
  expect(deliverySchedules(nameless, 80)).toMatchObject([
    { key: '0', id: '' },
    { key: '1', id: '' },
  ]);
});

test('a cart below the minimum order has no days, and one that just reaches it has them', () => {
  expect(deliverySchedules(answer, 79.99)).toMatchObject([{ hasMinValueOnCart: false, scheduleDates: [] }]);
  expect(deliverySchedules(answer, 80)).toMatchObject([{ hasMinValueOnCart: true }]);
});

// A key is id, date, start and end joined by commas. The second has the right id but other hours,
// and the third matches a range that is disabled, so neither is found.
test.each([
  ['own,2026-08-06T00:00:00.000Z,08:00,10:00', 'own'],
  ['own,2026-08-06T00:00:00.000Z,09:00,12:00', undefined], // of another freight
  ['full,2026-08-06T00:00:00.000Z,08:00,10:00', undefined],
  [undefined, undefined],
])('the chosen hours %s are still there: %s', (key, found) => {
  expect(findRange(deliverySchedules(answer, 80)[0], key)?.id).toBe(found);
});
