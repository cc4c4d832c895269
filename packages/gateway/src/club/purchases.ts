import { unitPrice } from '~/rules/unitPrice';
import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { dayFrom } from '../clock';
import type { Consumer } from '../consumer';
import { baskets, type Basket } from '../data/baskets';
import { modelNamed } from '../data/models';
import type { Site } from '../data/stores';
import { productAt } from '../shop/shelf';

interface PurchaseItem {
  name: string;
  quantity: number;
  measure: string;
  unitValue: number;
  /** Before the discount. */
  value: number;
  discount: number;
}

/** What a member bought at the till of a shop. */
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
  const items = basket.map(([name, quantity]) => {
    const product = productAt(account, site, modelNamed(name));
    const value = roundToCents(product.price * quantity);
    return {
      name: product.name,
      quantity,
      measure: product.unitOfMeasurement.abbreviation,
      unitValue: product.price,
      value,
      discount: roundToCents(Math.max(0, value - unitPrice(product, quantity) * quantity)),
    };
  });
  const saved = roundToCents(items.reduce((sum, { discount }) => sum + discount, 0));
  const total = items.reduce((sum, { value }) => sum + value, 0);
  return { id, site, day, items, saved, paid: roundToCents(total - saved) };
}

/** One customer has been to the shop every five days. */
const samplePurchases = (account: Account, { id }: Consumer): Purchase[] =>
  id === 'maria'
    ? Array.from({ length: 14 }, (_, index) =>
        purchaseOf(account, account.sites[index % 2], baskets[index % baskets.length], {
          id: `compra-${index + 1}`,
          day: dayFrom(account.now(), -2 - index * 5),
        }),
      )
    : [];

/** The newest first. */
export const purchasesOf = (account: Account, consumer: Consumer) =>
  account.recordOf(consumer, samplePurchases);
