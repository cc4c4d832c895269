import { roundToCents } from '../../../contexts/cart/cartTotals';
import type { PricedProduct } from '../../../contexts/cart/unitPrice';

/** What the quantity in the cart makes of the price; null where the regular one holds. */
interface SpecialPrices {
  wholeSalePrice?: number | null;
  clubSalePrice?: number | null;
}

/** The price of a product's page, and the earlier one beside it. `percentage` is the chosen variant's share. */
export function displayPrices(
  { price, priceWithDiscount, clubSale }: PricedProduct,
  { wholeSalePrice, clubSalePrice }: SpecialPrices,
  percentage = 100,
) {
  const share = (amount: number | null | undefined) => roundToCents(((amount ?? 0) * percentage) / 100);
  return {
    price: share(clubSale?.price || price),
    priceWithDiscount: share(wholeSalePrice || clubSalePrice || (clubSale ? 0 : priceWithDiscount)),
  };
}
