/*
 * Answers the wallet's queries and mutations for the logged-in customer. Each resolver gets the
 * consumer from requireConsumer and passes it with the account to the club's wallet functions, so
 * nothing is stored here. The two queries send coupons through showCoupon, while the two mutations
 * answer with `done` or `refused`.
 */
import type { Account } from '../account';
import { requireConsumer, type Resolvers } from '../call';
import { addToWallet, isActive, isExpired, switchCoupon, walletOf, type WalletCoupon } from '../club/wallet';
import { notFound } from '../errors';
import { pageOf } from '../paging';
import { showUnit } from './stores';

/**
 * The coupon is spread first so that later fields replace its own: `units` turns from site numbers
 * into stores, and `products` from names into objects.
 */
const showCoupon = ({ now, sites }: Account, coupon: WalletCoupon) => ({
  ...coupon,
  benefitId: coupon.id,
  benefitTitle: coupon.title,
  appTitle: coupon.title,
  active: isActive(coupon, now()),
  validityStartsAt: coupon.startsAt,
  units: sites.filter(({ number }) => coupon.units.includes(number)).map(showUnit),
  products: coupon.products.map((name) => ({ name })),
});

const refused = { error: 'refused', message: 'Não foi possível', status: 'error' };
const done = (benefitId: string) => ({ error: null, message: 'success', status: 'ok', benefitId });

interface WalletFilter {
  page: number;
  pageSize: number;
  consumed?: boolean | null;
  expired?: boolean | null;
}

export const walletResolvers: Resolvers = {
  walletBenefits({ page, pageSize, consumed, expired }: WalletFilter, call) {
    const { account } = call;
    const now = account.now();
    // A filter that is unset or null counts as false, so a request without filters gets coupons
    // that are neither consumed nor expired, not the whole wallet. The sort works on the filtered
    // copy, and among equally active coupons the wallet's order stays.
    const found = walletOf(account, requireConsumer(call))
      .filter(
        (coupon) =>
          Boolean(coupon.consumedAt) === Boolean(consumed) && isExpired(coupon, now) === Boolean(expired),
      )
      .sort((a, b) => Number(isActive(b, now)) - Number(isActive(a, now)));
    const { entries, records } = pageOf(found, page, pageSize);
    return { page, records, items: entries.map((coupon) => showCoupon(account, coupon)) };
  },

  benefitInWallet({ id }: { id: string }, call) {
    const coupon = walletOf(call.account, requireConsumer(call)).find((one) => one.id === id);
    if (!coupon) throw notFound('Cupom não encontrado');
    return showCoupon(call.account, coupon);
  },

  addBenefitToWallet({ code }: { code: string }, call) {
    const coupon = addToWallet(call.account, requireConsumer(call), code);
    return coupon ? done(coupon.id) : refused;
  },

  activateBenefitInWallet({ benefitId, active }: { benefitId: string; active: boolean }, call) {
    return switchCoupon(call.account, requireConsumer(call), benefitId, active) ? done(benefitId) : refused;
  },
};
