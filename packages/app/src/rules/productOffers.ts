import { roundToCents } from './cartTotals';
import type { CartItem, CatalogueProduct, ProductVariant } from './product';
import { clubSaleOf, unitPrice } from './unitPrice';

/** The variant that a customer gets who hasn't chosen any. */
export const defaultVariant = (product: CatalogueProduct): ProductVariant | undefined =>
  product.priorityVariant ?? product.variants?.find((variant) => variant?.default) ?? undefined;

/**
 * The special prices that a product has for what the cart holds of it: both before the variant's share is taken, and
 * null where the regular price counts.
 */
export function specialPrices(
  product: CatalogueProduct,
  line: Pick<CartItem, 'quantity'> | undefined,
  variant: ProductVariant | undefined,
) {
  const quantity = line?.quantity ?? 0;
  const clubSale = clubSaleOf(product);
  const price = unitPrice(product, quantity);
  const special = price === product.price ? null : price;

  const minimum = clubSale?.minimunQuantity || 0;
  const maximum = clubSale?.maximunQuantity || Infinity;
  const isWithinClubSale = clubSale && (line || minimum <= 1) && quantity >= minimum && quantity <= maximum;
  const isWholeVariant = (variant?.percentage ?? 100) === 100;
  return {
    wholeSalePrice: product.wholesale?.length && line ? special : null,
    clubSalePrice: isWithinClubSale
      ? isWholeVariant
        ? special
        : (clubSale.priceWithDiscount ?? null)
      : null,
  };
}

/** What the club offer saves on so many of a product. */
export function clubSaving(product: CatalogueProduct, quantity: number, percentage = 100) {
  const clubSale = clubSaleOf(product);
  if (!clubSale) return 0;
  const { price, priceWithDiscount, maximunQuantity } = clubSale;
  const units = Math.min(quantity, maximunQuantity || Infinity);
  return roundToCents((((price ?? 0) - (priceWithDiscount ?? 0)) * units * percentage) / 100);
}
