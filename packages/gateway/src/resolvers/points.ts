/*
 * Answers the club's questions about points, vouchers and cashback for the consumer of a call. The
 * balances and their changes come from the club modules; the code here checks for a consumer and
 * turns the results into the field names of the API. Only the list of available vouchers works
 * without a consumer.
 */
import type { Account } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import { dayFrom } from '../clock';
import { activateCashback, cashbackOf } from '../club/cashback';
import { activateVoucher, cancelVoucher, pointsOf } from '../club/points';
import { vouchers, type Voucher } from '../data/vouchers';
import { refuse } from '../errors';
import { pageOf } from '../paging';
import { findUnit } from '../sites';
import { showUnit } from './stores';

/**
 * The validity is counted from the current day, so vouchers never run out as time passes: they
 * began 30 days ago and end in 60 days.
 */
const showVoucher = ({ now }: Account, { id, points, money }: Voucher) => ({
  _id: id,
  points,
  money,
  initial_date: dayFrom(now(), -30),
  final_date: dayFrom(now(), 60),
  expires_at: dayFrom(now(), 60),
});

type ActiveVoucher = ReturnType<typeof activateVoucher>;
/**
 * Activating, cancelling and reading the active voucher share this shape: the plain voucher plus
 * its time of activation and its unit.
 */
const showActive = (account: Account, { voucher, site, activatedAt }: ActiveVoucher) => ({
  ...showVoucher(account, voucher),
  activated_at: activatedAt,
  unit: showUnit(site),
});

export const pointsResolvers: Resolvers = {
  points(_, call) {
    const { total, updatedAt } = pointsOf(call.account, requireConsumer(call));
    return { total, updated_at: updatedAt };
  },

  getPointsHistory({ page, pageSize }: { page: number; pageSize: number }, call) {
    const { history } = pointsOf(call.account, requireConsumer(call));
    const { entries, records } = pageOf(history, page, pageSize);
    // Site and bonus are taken out of each event and replaced by the unit and a plain boolean; the
    // other fields of the event go out unchanged. An event without a site keeps that empty value
    // as its unit.
    return {
      page,
      records,
      items: entries.map(({ site, bonus, ...event }) => ({
        ...event,
        unit: site && showUnit(site),
        bonus_product: Boolean(bonus),
      })),
    };
  },

  vouchers: (_, { account }) => vouchers.map((voucher) => showVoucher(account, voucher)),

  activeVoucher(_, call) {
    const { voucher } = pointsOf(call.account, requireConsumer(call));
    // Without an active voucher the empty value itself is returned, and showActive, which would
    // fail on it, isn't called.
    return voucher && showActive(call.account, voucher);
  },

  activateVoucher({ _id, unitId }: { _id: string; unitId: string }, call) {
    const { account } = call;
    const site = findUnit(account, unitId);
    return showActive(account, activateVoucher(account, requireConsumer(call), _id, site));
  },

  cancelActiveVoucher(_, call) {
    return showActive(call.account, cancelVoucher(call.account, requireConsumer(call)));
  },

  getUserCashback(_, call) {
    const balance = cashbackOf(call.account, requireConsumer(call));
    if (!balance) throw refuse("User doesn't have cashback available");
    // The part that can still be activated goes out as inactivated_amount. activateUserCashback
    // uses the same names, so the client can replace one answer with the other.
    return {
      activated_amount: balance.activated,
      inactivated_amount: balance.available,
      updated_at: balance.updatedAt,
    };
  },

  activateUserCashback(_, call) {
    const { activated, available, updatedAt } = activateCashback(call.account, requireConsumer(call));
    return { activated_amount: activated, inactivated_amount: available, updated_at: updatedAt };
  },
};
