/*
 * Records a purchase at the account's first site and settles what depends on it in the club. The
 * basket is priced first, because the coupon's minimum, the points, the cashback and the lucky
 * numbers all follow from the amount paid. The customer's records are changed in place, so the
 * next query shows the results.
 */
import type { Account } from '../account';
import { dayOf } from '../clock';
import type { Consumer } from '../consumer';
import { baskets, type Basket } from '../data/baskets';
import { activationsOf } from './activations';
import { settleCashback } from './cashback';
import { addPoints, pointsOf } from './points';
import { purchaseNumber, purchaseOf, purchasesOf, type Purchase } from './purchases';
import { drawNumbers } from './raffles';
import { isActive, walletOf } from './wallet';

/**
 * A member buys in a shop and gives their CPF. This uses up whatever is activated, and earns points, cashback and lucky
 * numbers. The app only sees the results.
 */
export function buyAtTill(account: Account, consumer: Consumer, basket: Basket = baskets[0]): Purchase {
  const [site] = account.sites;
  const now = account.now();
  const purchases = purchasesOf(account, consumer);
  const day = dayOf(now);
  // The number is taken before the purchase joins the list: after 14 samples it is 31414.
  const purchase = purchaseOf(account, site, basket, { id: purchaseNumber(purchases.length), day });
  purchases.unshift(purchase);

  const coupon = walletOf(account, consumer).find(
    (one) => isActive(one, now) && (!one.units.length || one.units.includes(site.number)),
  );
  // Below its minimum the coupon stays active for a later purchase. Using it doesn't lower `paid`.
  if (coupon && purchase.paid >= coupon.minimumValue) coupon.consumedAt = now.toISOString();
  activationsOf(account, consumer).clear();
  const points = pointsOf(account, consumer);
  // The voucher is used up, not cancelled, so its points don't come back.
  points.voucher = null;
  addPoints(account, consumer, {
    type: 'PURCHASE',
    points: Math.floor(purchase.paid),
    money: purchase.paid,
    site,
  });
  settleCashback(account, consumer, purchase.paid);
  drawNumbers(account, consumer, purchase.paid);
  return purchase;
}
