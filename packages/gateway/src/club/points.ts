/*
 * Keeps each customer's points: a total, the events that explain it and at most one active
 * voucher. The record is made up from the sample purchases when it is first needed, and `recordOf`
 * then returns the same object, so changes made to it last. Later changes to the total go through
 * `addPoints`, which writes the matching event. A voucher is paid for with a negative event and
 * given back with a positive one.
 */
import type { Account } from '../account';
import { dayFrom, dayOf, moment } from '../clock';
import type { Consumer } from '../consumer';
import type { Site } from '../data/stores';
import { earlierEvents } from '../data/statement';
import { vouchers, type Voucher } from '../data/vouchers';
import { refuse } from '../errors';
import { purchasesOf } from './purchases';

export type PointsEventType =
  | 'POINTS_BLOCKED'
  | 'POINTS_CAMPAIGN'
  | 'POINTS_EXPIRED'
  | 'POINTS_READJUSTED'
  | 'PURCHASE'
  | 'PURCHASE_CANCELED'
  | 'VOUCHER_CANCELED'
  | 'VOUCHER_EXPIRED'
  | 'VOUCHER_PURCHASED';

interface PointsEvent {
  type: PointsEventType;
  /**
   * A calendar day in Brazil, "yyyy-MM-dd", without a time.
   */
  date: string;
  /**
   * Signed, so that the total is the plain sum of all events: activating a voucher counts as minus
   * its cost.
   */
  points: number;
  money?: number;
  site?: Site;
  bonus?: boolean;
  campaign?: string;
}

interface PointsAccount {
  total: number;
  updatedAt: string;
  /** Newest first. */
  history: PointsEvent[];
  voucher: { voucher: Voucher; site: Site; activatedAt: string } | null;
}

const doubled = 'Quarta da feira em dobro';

/**
 * Only events with an amount of money get a site, and it is the account's first.
 */
const showEarlier = ({ now, sites: [site] }: Account): PointsEvent[] =>
  earlierEvents.map(([daysAgo, type, points, money]) => ({
    type,
    date: dayFrom(now(), -daysAgo),
    points,
    money,
    site: money ? site : undefined,
    campaign: type === 'POINTS_CAMPAIGN' ? doubled : undefined,
  }));

/** Members have earned one point for each real, and a welcome gift. Maria has been a member for two years. */
function samplePoints(account: Account, consumer: Consumer): PointsAccount {
  const now = account.now();
  const isOldMember = consumer.id === 'maria';
  // Cents earn nothing: 87.90 gives 87 points. The purchases at index 0, 4, 8 and so on are marked
  // as bonus, and those at 1, 4, 7 and so on are followed by a campaign event of 50 points.
  const recent: PointsEvent[] = purchasesOf(account, consumer).flatMap(({ day, paid, site }, index) => [
    { type: 'PURCHASE', date: day, points: Math.floor(paid), money: paid, site, bonus: index % 4 === 0 },
    ...(index % 3 === 1
      ? [{ type: 'POINTS_CAMPAIGN' as const, date: day, points: 50, campaign: doubled }]
      : []),
  ]);
  const welcome: PointsEvent = {
    type: 'POINTS_CAMPAIGN',
    date: dayFrom(now, isOldMember ? -715 : -90),
    points: 100,
    campaign: 'Boas-vindas ao clube',
  };
  // Nothing sorts the events, so the order of the history rests on each part being older than the
  // one before it. A customer without purchases only has the welcome gift, a total of 100.
  const events = [...recent, ...(isOldMember ? showEarlier(account) : []), welcome];
  return {
    total: events.reduce((sum, { points }) => sum + points, 0),
    updatedAt: moment(now, -1, '23:10'),
    history: events,
    voucher: null,
  };
}

export const pointsOf = (account: Account, consumer: Consumer) => account.recordOf(consumer, samplePoints);

/**
 * Doesn't check for a negative total, so a caller that spends points must compare first. The event
 * goes to the front to keep the newest first.
 */
export function addPoints(account: Account, consumer: Consumer, event: Omit<PointsEvent, 'date'>) {
  const points = pointsOf(account, consumer);
  points.total += event.points;
  points.updatedAt = account.now().toISOString();
  points.history.unshift({ ...event, date: dayOf(account.now()) });
}

/**
 * All refusals come before the first change, so a refused call leaves points and voucher as they
 * were. A total equal to the cost is enough.
 */
export function activateVoucher(account: Account, consumer: Consumer, id: string, site: Site | undefined) {
  const points = pointsOf(account, consumer);
  const voucher = vouchers.find((one) => one.id === id);
  if (!voucher || !site) throw refuse('Voucher não encontrado');
  if (points.voucher) throw refuse('Você já tem um voucher ativo');
  if (points.total < voucher.points) throw refuse('Você não tem pontos suficientes');
  addPoints(account, consumer, {
    type: 'VOUCHER_PURCHASED',
    points: -voucher.points,
    money: voucher.money,
    site,
  });
  points.voucher = { voucher, site, activatedAt: dayOf(account.now()) };
  return points.voucher;
}

/**
 * Gives back the cost stored with the active voucher, so no id is needed. The history keeps both
 * events, whose points cancel out.
 */
export function cancelVoucher(account: Account, consumer: Consumer) {
  const points = pointsOf(account, consumer);
  const active = points.voucher;
  if (!active) throw refuse('Você não tem um voucher ativo');
  const { voucher, site } = active;
  addPoints(account, consumer, {
    type: 'VOUCHER_CANCELED',
    points: voucher.points,
    money: voucher.money,
    site,
  });
  points.voucher = null;
  return active;
}
