import { variantPrice, type PricedProduct } from './unitPrice';

/** What the quantity in the cart makes of the price; null where the regular one holds. */
interface SpecialPrices {
  wholeSalePrice?: number | null;
  clubSalePrice?: number | null;
}

/** The price of a product's page, and the earlier one beside it. `percentage` is the chosen variant's share. */
export function displayPrices(
  { price, priceWithDiscount, clubSale }: PricedProduct,
  { wholeSalePrice, clubSalePrice }: SpecialPrices,
  percentage?: number,
) {
  return {
    price: variantPrice(clubSale?.price || price, percentage),
    priceWithDiscount: variantPrice(
      wholeSalePrice || clubSalePrice || (clubSale ? 0 : priceWithDiscount),
      percentage,
    ),
  };
}
