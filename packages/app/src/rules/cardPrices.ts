import type { CatalogueProduct } from './product';
import { variantPrice } from './unitPrice';
import { clubLines, wholesaleLines } from './offerLines';

/** What a card says that one unit costs. `percentage` is the chosen variant's share of the price. */
export const cardPrices = ({ price, priceWithDiscount }: CatalogueProduct, percentage?: number) => ({
  price: variantPrice(price, percentage),
  priceWithDiscount: variantPrice(priceWithDiscount, percentage),
});

/** What a card says of lower prices. A wholesale price from the first unit on needs no words. */
export const cardOffers = (product: CatalogueProduct, percentage?: number) => [
  ...(product.wholesale?.[0]?.minimunQuantity ? wholesaleLines(product, percentage) : []),
  ...clubLines(product, percentage),
];
