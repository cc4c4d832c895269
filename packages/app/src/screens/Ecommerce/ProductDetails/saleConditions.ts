import { parseISO } from 'date-fns/parseISO';
import type { TextParameters } from '../../../components/Text/Text';
import { roundToCents } from '../../../contexts/cart/cartTotals';
import { currency } from '../../../utils/currency';
import { dateHelper } from '../../../utils/dates';

interface Tier {
  price: number;
  minimunQuantity: number;
}

interface ClubSale {
  priceWithDiscount?: number | null;
  minimunQuantity?: number | null;
  maximunQuantity?: number | null;
  endDate?: string | null;
}

interface ProductOnSale {
  wholesale?: readonly Tier[] | null;
  clubSale?: ClubSale | null;
  unitOfMeasurement?: { abbreviation?: string | null } | null;
}

interface Line {
  key: string;
  parameters: TextParameters;
}

/** Says which bounds a club price has; a bound of 0 is none. */
function boundsOf({ minimunQuantity, maximunQuantity }: ClubSale) {
  if (minimunQuantity && maximunQuantity) return 'mix_max_units';
  if (maximunQuantity) return 'max_units';
  return minimunQuantity ? 'min_units' : null;
}

const quantitiesOf = ({ minimunQuantity, maximunQuantity }: ClubSale) => ({
  minUnits: minimunQuantity,
  maxUnits: maximunQuantity,
});

/** From which and up to which quantity the lower prices apply. `percentage` is the chosen variant's share. */
export function discountLines(
  { wholesale, clubSale, unitOfMeasurement }: ProductOnSale,
  percentage = 100,
): Line[] {
  const measure = unitOfMeasurement?.abbreviation || 'UN';
  const share = (price: number) => currency(roundToCents((price * percentage) / 100));
  const lines: Line[] = [];

  const tier = wholesale?.[0];
  if (tier) {
    lines.push({
      key: 'screen.product_details.wholesale_price_description',
      parameters: { price: share(tier.price), minimunQuantity: tier.minimunQuantity ?? 0, measure },
    });
  }
  const bounds = clubSale && boundsOf(clubSale);
  if (bounds) {
    lines.push({
      key: `screen.product_details.club_sale.${bounds}`,
      parameters: { price: share(clubSale.priceWithDiscount ?? 0), ...quantitiesOf(clubSale), measure },
    });
  }
  return lines;
}

/** Until when the club price runs, and how much of it each customer may buy. */
export function ruleLines(clubSale: ClubSale | null | undefined): Line[] {
  if (!clubSale) return [];
  const lines: Line[] = [];

  // read as ISO, a date without a time is the customer's own calendar day, and not the evening before
  const expirationDate = clubSale.endDate && dateHelper.format(parseISO(clubSale.endDate));
  if (expirationDate) {
    lines.push({ key: 'screen.product_details.club_sale.expiration_date', parameters: { expirationDate } });
  }
  const bounds = boundsOf(clubSale);
  if (bounds) {
    lines.push({
      key: `screen.product_details.club_sale.${bounds}_description`,
      parameters: quantitiesOf(clubSale),
    });
  }
  return lines;
}
