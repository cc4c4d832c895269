import { parseISO } from 'date-fns/parseISO';
import { clubBounds, clubLines, clubQuantities, wholesaleLines, type OfferLine } from './offerLines';
import { clubSaleOf } from './unitPrice';
import { dateHelper } from '~/utils/dates';

type OfferedProduct = Parameters<typeof wholesaleLines>[0];
type ClubSale = OfferedProduct['clubSale'] & { endDate?: string | null };

/** Lists the lower prices with their quantities. `percentage` is the chosen variant's share of the full price. */
export const discountLines = (product: OfferedProduct, percentage?: number | null) => [
  ...wholesaleLines(product, percentage),
  ...clubLines(product, percentage),
];

/** Lists the rules of the club price: its last day, and how much each customer may buy. */
export function ruleLines(product: {
  clubSale?: ClubSale | null;
  wholesale?: readonly unknown[] | null;
}): OfferLine[] {
  const clubSale = clubSaleOf(product);
  if (!clubSale) return [];
  const lines: OfferLine[] = [];

  // `new Date` would take a date without a time for midnight in UTC, which is the evening before in Brazil
  const expirationDate = clubSale.endDate && dateHelper.format(parseISO(clubSale.endDate));
  if (expirationDate) {
    lines.push({ key: 'screen.product_details.club_sale.expiration_date', parameters: { expirationDate } });
  }
  const bounds = clubBounds(clubSale);
  if (bounds) {
    lines.push({
      key: `screen.product_details.club_sale.${bounds}_description`,
      parameters: clubQuantities(clubSale),
    });
  }
  return lines;
}
