import type { CatalogueProduct } from './product';
import { clubSaleOf, variantPrice } from './unitPrice';
import { currency } from '~/utils/currency';
import type { TextParameters } from '~/i18n/translate';

export interface OfferLine {
  key: string;
  parameters: TextParameters;
}

type OfferedProduct = Pick<CatalogueProduct, 'wholesale' | 'clubSale'> & {
  unitOfMeasurement?: { abbreviation?: string | null } | null;
};
type ClubSale = NonNullable<CatalogueProduct['clubSale']>;

const measureOf = ({ unitOfMeasurement }: OfferedProduct) => unitOfMeasurement?.abbreviation || 'UN';

/** Returns the part of a text's key that says which limits a club price has. A limit of 0 is none. */
export function clubBounds({ minimunQuantity, maximunQuantity }: ClubSale) {
  if (minimunQuantity && maximunQuantity) return 'mix_max_units';
  if (maximunQuantity) return 'max_units';
  return minimunQuantity ? 'min_units' : null;
}

export const clubQuantities = ({ minimunQuantity, maximunQuantity }: ClubSale) => ({
  minUnits: minimunQuantity,
  maxUnits: maximunQuantity,
});

/** Says from which quantity the first wholesale price holds. `percentage` is the chosen variant's share. */
export function wholesaleLines(product: OfferedProduct, percentage?: number | null): OfferLine[] {
  const tier = product.wholesale?.[0];
  if (!tier) return [];
  const parameters = {
    price: currency(variantPrice(tier.price, percentage)),
    minimunQuantity: tier.minimunQuantity,
    measure: measureOf(product),
  };
  return [{ key: 'screen.product_details.wholesale_price_description', parameters }];
}

/** Says for which quantities the club price holds. `percentage` is the chosen variant's share. */
export function clubLines(product: OfferedProduct, percentage?: number | null): OfferLine[] {
  const clubSale = clubSaleOf(product);
  const bounds = clubSale && clubBounds(clubSale);
  if (!bounds) return [];
  const parameters = {
    price: currency(variantPrice(clubSale.priceWithDiscount, percentage)),
    ...clubQuantities(clubSale),
    measure: measureOf(product),
  };
  return [{ key: `screen.product_details.club_sale.${bounds}`, parameters }];
}
