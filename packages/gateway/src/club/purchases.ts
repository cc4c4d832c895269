/*
 * Calculates what a basket costs in a shop and keeps each customer's list of such purchases.
 * `purchaseOf` prices a basket line by line and stores plain values, so a purchase keeps its
 * amounts when prices change later. The sample lists are built with it on the first call of
 * `purchasesOf`. After that, callers share one array and add new purchases at its front.
 */
import { unitPrice } from '~/rules/unitPrice';
import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { addDays, dayFrom, dayOf } from '../clock';
import type { Consumer } from '../consumer';
import { tillBaskets, type Basket } from '../data/baskets';
import { modelNamed } from '../data/models';
import type { Site } from '../data/stores';
import { productAt } from '../shop/products';

interface PurchaseItem {
  name: string;
  quantity: number;
  measure: string;
  unitValue: number;
  /** Before the discount. */
  value: number;
  /**
   * For the whole quantity, not for one unit.
   */
  discount: number;
}

/** A purchase in a shop, not in the app. */
export interface Purchase {
  id: string;
  site: Site;
  day: string;
  items: PurchaseItem[];
  paid: number;
  saved: number;
}

export function purchaseOf(
  account: Account,
  site: Site,
  basket: Basket,
  { id, day }: { id: string; day: string },
): Purchase {
  // Three pieces at 10.00 with a unit price of 9.50 for that quantity have the value 30.00 and the
  // discount 1.50, so 28.50 is paid. The lower bound of 0 keeps a higher unit price from becoming
  // a negative discount.
  const items = basket.map(([name, quantity]) => {
    const product = productAt(account, site, modelNamed(name));
    const value = roundToCents(product.price * quantity);
    return {
      name: product.name,
      quantity,
      measure: product.unitOfMeasurement.abbreviation,
      unitValue: product.price,
      value,
      discount: roundToCents(Math.max(0, value - roundToCents(unitPrice(product, quantity) * quantity))),
    };
  });
  const saved = roundToCents(items.reduce((sum, { discount }) => sum + discount, 0));
  const total = items.reduce((sum, { value }) => sum + value, 0);
  return { id, site, day, items, saved, paid: roundToCents(total - saved) };
}

/**
 * The receipt number of a customer's purchase. The sample purchases are numbered from the newest; later ones continue
 * from there.
 */
export const purchaseNumber = (index: number) => String(31_400 + index);

const receiptsInMonth = 45;

/** Maria went shopping every five days. The bakery has 45 receipts, spread over last month. */
function samplePurchases(account: Account, { id: customer }: Consumer): Purchase[] {
  const now = account.now();
  // Expects the days newest first. The purchases alternate between the first two sites and go
  // through the baskets in turn.
  const bought = (days: string[]) =>
    days.map((day, index) =>
      purchaseOf(account, account.sites[index % 2], tillBaskets[index % tillBaskets.length], {
        id: purchaseNumber(index),
        day,
      }),
    );
  if (customer === 'maria') {
    // 14 purchases, from 2 days ago back to 67 days ago.
    return bought(Array.from({ length: 14 }, (_, index) => dayFrom(now, -2 - index * 5)));
  }
  if (customer === 'padaria-ipe') {
    // Going back by the day of the month ends on the last day of the month before: from 15 March,
    // 15 days back. That day's own number is the length of the month.
    const lastDay = addDays(now, -Number(dayOf(now).slice(8)));
    const days = Number(dayOf(lastDay).slice(8));
    // With 30 days, the indexes 0 and 1 fall on the last day, 2 on the day before, and 44 goes
    // back 29 days to the first. The index stays below 45, so no receipt leaves the month.
    return bought(
      Array.from({ length: receiptsInMonth }, (_, index) =>
        dayFrom(lastDay, -Math.floor((index * days) / receiptsInMonth)),
      ),
    );
  }
  return [];
}

/** Newest first. */
export const purchasesOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, samplePurchases);
