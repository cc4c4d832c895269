/*
 * Turns a combo from the data into what the app shows: its products as one store offers them, with
 * one price for all. comboAt looks up the products through comboItems, then adds up their prices
 * at the combo's quantities. findCombo gives undefined for an unknown id, which callers must
 * handle before they pass the result to comboAt.
 */
import { unitPrice } from '~/rules/unitPrice';
import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { combos } from '../data/combos';
import type { Site } from '../data/stores';
import { picturePath } from '../pictures';
import { siteIds } from '../sites';
import { findProduct } from './products';

type Combo = (typeof combos)[number];

function comboItems(account: Account, site: Site, { id, items }: Combo) {
  // An item whose product isn't found drops out, but the index still counts it: if the second of
  // three is missing, the ids end in -1 and -3.
  return items.flatMap(({ model, quantity }, index) => {
    const product = findProduct(account, site, model.id);
    if (!product) return [];
    return {
      ...product,
      comboItemId: `${id}-${index + 1}`,
      code: model.barcode,
      storeId: siteIds(site).store,
      brand: model.brand,
      weighable: Boolean(product.initialWeight),
      takeAwayOnly: Boolean(model.pickUpOnly),
      medicalPrescription: false,
      priorityQuantity: quantity,
      priorityVariant: product.variants.find((variant) => variant.default) ?? null,
    };
  });
}

/** A combo costs as much as its products: it only saves the customer the search for them. */
export function comboAt(account: Account, site: Site, combo: Combo) {
  const items = comboItems(account, site, combo);
  // Only the finished sum is rounded, so that the fractions of several items don't add up to a
  // wrong cent.
  const total = items.reduce(
    (sum, item) =>
      sum + unitPrice(item, item.priorityQuantity, item.priorityVariant?.percentage) * item.priorityQuantity,
    0,
  );
  return {
    id: combo.id,
    name: combo.name,
    description: combo.description,
    aggregatePrice: roundToCents(total),
    imageUrl: combo.picture && picturePath(account.retailer, combo.picture),
    comboItems: items,
  };
}

export const findCombo = (id: string) => combos.find((combo) => combo.id === id);
