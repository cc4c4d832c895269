import type { CatalogueProduct } from './product';
import { variantPrice } from './unitPrice';
import { clubLines, wholesaleLines } from './offerLines';

/** The prices of one unit on a product's card. `percentage` is the chosen variant's share of the full price. */
export const cardPrices = ({ price, priceWithDiscount }: CatalogueProduct, percentage?: number | null) => ({
  price: variantPrice(price, percentage),
  priceWithDiscount: variantPrice(priceWithDiscount, percentage),
});

/** The lines about lower prices on a product's card. A wholesale price that holds for a single unit needs none. */
export const cardOffers = (product: CatalogueProduct, percentage?: number | null) => [
  ...(product.wholesale?.[0]?.minimunQuantity ? wholesaleLines(product, percentage) : []),
  ...clubLines(product, percentage),
];
