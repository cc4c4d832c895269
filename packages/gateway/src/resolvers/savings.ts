/*
 * Shows a consumer what was bought and saved in the club, along with the store's flyers and the
 * effect of digital receipts. Totals, items of a purchase and receipts all start from the same
 * list of the consumer's purchases, which is then summed, searched or filtered. Flyers need only a
 * unit, and the overall receipt figures come from constants and are the same for everyone.
 */
import { roundToCents } from '~/rules/cartTotals';
import { requireConsumer, type Resolvers } from '../call';
import { moment } from '../clock';
import { purchasesOf, type Purchase } from '../club/purchases';
import { flyers } from '../data/flyers';
import { notFound } from '../errors';
import { pageOf } from '../paging';
import { picturePath } from '../pictures';
import { findUnit } from '../sites';
import { showUnit } from './stores';

/**
 * Rounds once, after adding, so that the small errors of floating-point sums don't show and
 * rounding errors don't pile up. No purchases give 0.
 */
const sum = (purchases: Purchase[], field: 'paid' | 'saved') =>
  roundToCents(purchases.reduce((total, purchase) => total + purchase[field], 0));

/**
 * What one receipt saves by not being printed: a fraction of a tree, litres of water, grams of carbon dioxide, and
 * millilitres of oil.
 */
const sparedByReceipt = { trees: 0.000258, water: 0.6606, carbon: 0.42334, oil: 0.18087 };
/** All digital receipts of the club so far. */
const greenReceipts = 48_213;

export const savingsResolvers: Resolvers = {
  economizometer(_, call) {
    const purchases = purchasesOf(call.account, requireConsumer(call));
    return {
      total_spend: sum(purchases, 'paid'),
      total_discount: sum(purchases, 'saved'),
      num_purchases: purchases.length,
      last_update: moment(call.account.now(), -1, '23:30'),
      purchases: purchases.map(({ id, paid, saved, day, site }) => ({
        purchase_id: id,
        total_spend: paid,
        total_discount: saved,
        date: day,
        unit: showUnit(site),
      })),
    };
  },

  economizometerItems(
    { purchase_id, page, pageSize }: { purchase_id: string; page: number; pageSize: number },
    call,
  ) {
    // The search covers only the caller's own purchases, so the id of someone else's purchase
    // counts as not found.
    const purchase = purchasesOf(call.account, requireConsumer(call)).find(({ id }) => id === purchase_id);
    if (!purchase) throw notFound('Compra não encontrada');
    const { entries, records } = pageOf(purchase.items, page, pageSize);
    return {
      page,
      records,
      items: entries.map((item) => ({
        purchase_id,
        product_name: item.name,
        num_items: item.quantity,
        measure_unit: item.measure,
        unit_value: item.unitValue,
        total_value: item.value,
        discount_value: item.discount,
      })),
    };
  },

  currentFlyer({ unit }: { unit: string }, { account }) {
    const site = findUnit(account, unit);
    if (!site) return [];
    // The id includes the unit as it was asked for, so the same flyer has a different id in each
    // unit.
    return flyers.map(({ id, title, description, pages }) => ({
      _id: `${unit}-${id}`,
      title,
      description,
      flyerPage: ['cover', ...pages].map((_, index) => {
        // Only the position counts here: the cover is picture 0 and the pages follow from 1, so a
        // flyer with three pages gets four pictures. They are drawn in the brand of the site's
        // flag.
        const picture = picturePath(account.brand(site.flag), `flyer-${id}-${index}`);
        return { image: picture, thumbnail: picture };
      }),
    }));
  },

  /**
   * The app shows some of these in smaller units than the field names say: grams of carbon dioxide and millilitres of
   * oil.
   */
  greenCouponAchievements: () => ({
    numberOfTrees: greenReceipts * sparedByReceipt.trees,
    litersOfWater: greenReceipts * sparedByReceipt.water,
    kilogramsOfCO2: greenReceipts * sparedByReceipt.carbon,
    litersOfOil: greenReceipts * sparedByReceipt.oil,
    numberOfGreenReceipts: greenReceipts,
  }),

  /** Here the first page is 0. */
  greenCouponUserCoupons(
    {
      page,
      pageSize: asked,
      startDate,
      endDate,
    }: { page: number; pageSize: number; startDate: string; endDate: string },
    call,
  ) {
    const consumer = requireConsumer(call);
    // Days are compared as text and both ends are included. This gives the order of dates only
    // while all three values have the same year-first format.
    const found = purchasesOf(call.account, consumer).filter(({ day }) => day >= startDate && day <= endDate);
    // pageOf counts from 1, so page 0 of the request is its page 1; the answer repeats the number
    // as it was asked. The page size in the answer is the one pageOf reports, not the one asked
    // for.
    const { entries, pageSize, records } = pageOf(found, page + 1, asked);
    return {
      page,
      pageSize,
      total: records,
      items: entries.map(({ id, day, paid, site }) => ({
        key: id,
        customerCpf: consumer.documentNo,
        description: site.name,
        issueDate: day,
        totalValue: paid,
        url: '/pages/nota-fiscal',
      })),
    };
  },
};
