import { variantPrice, type PricedProduct } from './unitPrice';

/** The prices for the quantity in the cart. Null means that the regular price holds. */
interface SpecialPrices {
  wholeSalePrice?: number | null;
  clubSalePrice?: number | null;
}

/** The prices on a product's page. `percentage` is the chosen variant's share of the full price. */
export function displayPrices(
  { price, priceWithDiscount, clubSale }: PricedProduct,
  { wholeSalePrice, clubSalePrice }: SpecialPrices,
  percentage?: number | null,
) {
  return {
    price: variantPrice(clubSale?.price || price, percentage),
    priceWithDiscount: variantPrice(
      wholeSalePrice || clubSalePrice || (clubSale ? 0 : priceWithDiscount),
      percentage,
    ),
  };
}
