import type { Cart } from '~/rules/product';

export type CartChange = NonNullable<Cart['changedCartItems']>[number];

/** The names of the changed products, by the kind of change. */
export interface ChangedItems {
  productsWillChangePrice: string[];
  productsWillChangeQuantity: string[];
  productsOutOfStock: string[];
}

/** A product whose price and quantity change is in both lists. */
export function sortChanges(changes: readonly CartChange[]): ChangedItems {
  const sorted: ChangedItems = {
    productsWillChangePrice: [],
    productsWillChangeQuantity: [],
    productsOutOfStock: [],
  };
  for (const change of changes) {
    const name = change.product?.name ?? '';
    if (change.__typename === 'RemovedCartItemChange') sorted.productsOutOfStock.push(name);
    if (change.__typename !== 'UpdatedCartItemChange') continue;
    for (const { __typename } of change.updates) {
      const changesQuantity = __typename === 'QuantityCartItemUpdate';
      sorted[changesQuantity ? 'productsWillChangeQuantity' : 'productsWillChangePrice'].push(name);
    }
  }
  return sorted;
}
