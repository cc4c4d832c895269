import { roundToCents } from '../../contexts/cart/cartTotals';
import type { CatalogueProduct } from '../../contexts/cart/product';
import { clubLines, wholesaleLines } from './offerLines';

const share = (price: number | null | undefined, percentage: number) =>
  roundToCents(((price ?? 0) * percentage) / 100);

/** What a card says that one unit costs. `percentage` is the chosen variant's share of the price. */
export const cardPrices = ({ price, priceWithDiscount }: CatalogueProduct, percentage = 100) => ({
  price: share(price, percentage),
  priceWithDiscount: share(priceWithDiscount, percentage),
});

/** What a card says of lower prices. A wholesale price from the first unit on needs no words. */
export const cardOffers = (product: CatalogueProduct, percentage?: number) => [
  ...(product.wholesale?.[0]?.minimunQuantity ? wholesaleLines(product, percentage) : []),
  ...clubLines(product, percentage),
];
