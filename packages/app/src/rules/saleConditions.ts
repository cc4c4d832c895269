import { parseISO } from 'date-fns/parseISO';
import { clubBounds, clubLines, clubQuantities, wholesaleLines, type OfferLine } from './offerLines';
import { clubSaleOf } from './unitPrice';
import { dateHelper } from '~/utils/dates';

type OfferedProduct = Parameters<typeof wholesaleLines>[0];
type ClubSale = OfferedProduct['clubSale'] & { endDate?: string | null };

/** From which and up to which quantity the lower prices apply. `percentage` is the chosen variant's share. */
export const discountLines = (product: OfferedProduct, percentage?: number) => [
  ...wholesaleLines(product, percentage),
  ...clubLines(product, percentage),
];

/** Until when the club price runs, and how much of it each customer may buy. */
export function ruleLines(product: {
  clubSale?: ClubSale | null;
  wholesale?: readonly unknown[] | null;
}): OfferLine[] {
  const clubSale = clubSaleOf(product);
  if (!clubSale) return [];
  const lines: OfferLine[] = [];

  // read as ISO, a date without a time is the customer's own calendar day, and not the evening before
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
