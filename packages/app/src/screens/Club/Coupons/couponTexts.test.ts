/*
 * Pins down the dates and amounts that customers read: a coupon's period and expiry don't depend
 * on the phone's time zone, other moments do.
 */
import { moveTo } from '~/testing/timeZone';
import { expiryOf, periodOf, shortMoment, worthOf } from './couponTexts';

afterEach(() => moveTo());

test.each(['America/Sao_Paulo', 'America/Manaus', 'Asia/Tokyo'])(
  'a coupon’s last day is the same in %s',
  (place) => {
    moveTo(place);
    const coupon = { validityStartsAt: '2025-03-01T00:00:00Z', expiresAt: '2025-03-31T23:59:59Z' };
    expect(periodOf(coupon)).toBe('- Válido no período de: 01/03/25 - 31/03/25');
    // Brasília is 3 hours behind UTC, so 23:59 becomes 20:59 in each place.
    expect(expiryOf(coupon)).toBe('- Válido até 31/03/25 às 20:59 (horário de Brasília)');
  },
);

test('a time is shown in the phone’s time zone', () => {
  moveTo('America/Manaus');
  // Manaus is 4 hours behind UTC, so 02:05 on the 31st falls on the 30th.
  expect(shortMoment('2025-03-31T02:05:00Z')).toBe('30/03/25 às 22:05');
  expect(shortMoment('2025-03-31T04:00:00Z')).toBe('31/03/25 às 00:00');
  // A missing or unreadable moment gives an empty text, not an error.
  expect([shortMoment(null), shortMoment('soon')]).toEqual(['', '']);
});

test('only whole amounts are shown without cents', () => {
  expect(worthOf({ value: 10.5, minimumValue: 1200 })).toBe('**R$ 10,50** para pedidos acima de R$ 1.200');
});
