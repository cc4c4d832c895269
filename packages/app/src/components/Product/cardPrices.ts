import { roundToCents } from '../../contexts/cart/cartTotals';
import type { CatalogueProduct } from '../../contexts/cart/product';
import { currency } from '../../utils/currency';
import type { TextParameters } from '../Text/Text';

interface OfferLine {
  key: string;
  i18nProps: TextParameters;
}

const share = (price: number | null | undefined, percentage: number) =>
  roundToCents(((price ?? 0) * percentage) / 100);

/** What a card says that one unit costs. `percentage` is the chosen variant's share of the price. */
export const cardPrices = ({ price, priceWithDiscount }: CatalogueProduct, percentage = 100) => ({
  price: share(price, percentage),
  priceWithDiscount: share(priceWithDiscount, percentage),
});

function clubBounds({ minimunQuantity, maximunQuantity }: NonNullable<CatalogueProduct['clubSale']>) {
  if (minimunQuantity && maximunQuantity) return 'mix_max_units';
  if (maximunQuantity) return 'max_units';
  return minimunQuantity ? 'min_units' : null;
}

/** From or up to which quantity a product costs less. A bound of 0 is none. */
export function offerLines(
  { wholesale, clubSale, unitOfMeasurement }: CatalogueProduct,
  percentage = 100,
): OfferLine[] {
  const measure = unitOfMeasurement?.abbreviation || 'UN';
  const lines: OfferLine[] = [];
  const tier = wholesale?.[0];
  if (tier && tier.minimunQuantity > 0) {
    lines.push({
      key: 'screen.product_details.wholesale_price_description',
      i18nProps: { price: currency(tier.price), minimunQuantity: tier.minimunQuantity, measure },
    });
  }
  const bounds = clubSale && clubBounds(clubSale);
  if (bounds) {
    lines.push({
      key: `screen.product_details.club_sale.${bounds}`,
      i18nProps: {
        price: currency(share(clubSale.priceWithDiscount, percentage)),
        minUnits: clubSale.minimunQuantity,
        maxUnits: clubSale.maximunQuantity,
        measure,
      },
    });
  }
  return lines;
}
