import { roundToCents } from './cartTotals';
import type { CartItem, CatalogueProduct, ProductVariant } from './product';
import { clubSaleOf, unitPrice } from './unitPrice';

/** The variant for a customer who hasn't chosen one. */
export const defaultVariant = (product: CatalogueProduct): ProductVariant | undefined =>
  product.priorityVariant ?? product.variants?.find((variant) => variant?.default) ?? undefined;

/**
 * A product's wholesale and club price for its quantity in the cart. Null means that the regular price holds. Both are
 * full prices: the caller has to take the variant's share.
 */
export function specialPrices(
  product: CatalogueProduct,
  line: Pick<CartItem, 'quantity'> | undefined,
  variant: ProductVariant | undefined,
) {
  const quantity = line?.quantity ?? 0;
  const clubSale = clubSaleOf(product);
  const price = unitPrice(product, quantity);
  const regular = product.clubSale?.price || product.price;
  const special = price === regular ? null : price;

  const minimum = clubSale?.minimunQuantity || 0;
  const maximum = clubSale?.maximunQuantity || Infinity;
  const isWithinClubSale = clubSale && (line || minimum <= 1) && quantity >= minimum && quantity <= maximum;
  let clubSalePrice: number | null = null;
  if (isWithinClubSale) {
    const isWholeVariant = (variant?.percentage ?? 100) === 100;
    clubSalePrice = isWholeVariant ? special : (clubSale.priceWithDiscount ?? null);
  }
  return { wholeSalePrice: product.wholesale?.length && line ? special : null, clubSalePrice };
}

/** How much the club's price saves on a quantity of a product. */
export function clubSaving(product: CatalogueProduct, quantity: number, percentage?: number | null) {
  const clubSale = clubSaleOf(product);
  if (!clubSale) return 0;
  const { price, priceWithDiscount, maximunQuantity } = clubSale;
  const units = Math.min(quantity, maximunQuantity || Infinity);
  return roundToCents((((price ?? 0) - (priceWithDiscount ?? 0)) * units * (percentage ?? 100)) / 100);
}
