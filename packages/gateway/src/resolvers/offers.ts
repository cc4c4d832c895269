/*
 * Lists the club's offers, activates them for a consumer and supplies the banners and social links
 * of a unit. `offersFor` decides which offers a caller sees; `appSales` sorts, pages and formats
 * them, while `clubDepartments` reduces them to the departments that have any. The offers
 * themselves are shared data and are not changed. Activation times live in a separate map per
 * consumer, which `activateSale` fills and `appSales` reads.
 */
import { roundToCents } from '~/rules/cartTotals';
import type { Account } from '../account';
import { consumerOf, requireConsumer, type Call, type Resolvers } from '../call';
import { dayFrom } from '../clock';
import { activationsOf } from '../club/activations';
import { clubBanners, networksOf } from '../data/clubHome';
import { departments } from '../data/models';
import { offers, type Offer } from '../data/offers';
import { notFound } from '../errors';
import { pageOf } from '../paging';
import { picturePath } from '../pictures';
import { emojiPath } from '../pictures/emoji';
import { plain } from '~/utils/text';
import { findUnit } from '../sites';

/** The price for one litre or kilogram, from a package size such as "1,5 L" or "500 g". */
function proportionalPrice({ pack, name }: Offer['model'], price: number) {
  // The name stands before the pack, so a size in the name is used first. The closing word
  // boundary keeps the "g" of "500 gramas" from matching.
  const [, amount, unit] = `${name} ${pack}`.match(/([\d,]+) ?(kg|g|litros?|ml|L)\b/) ?? [];
  // A pack of just "kg" has no amount, so there is no proportional price.
  if (!amount) return null;
  const small = unit === 'g' || unit === 'ml';
  // "500 g" gives 0.5, so a price of 10 becomes 20 per kilogram. "1,5 L" gives 1.5, so a price of
  // 9 becomes 6 per litre.
  const quantity = Number(amount.replace(',', '.')) / (small ? 1000 : 1);
  return {
    proportional_amount: 1,
    proportional_unit: unit.endsWith('g') ? 'kg' : 'L',
    packaging_unit: 'un',
    quantity_packaging: quantity,
    relative_price: roundToCents(price / quantity),
  };
}

/** Percentage offers are only taken off in the shop, so they have no discounted price. */
const discountedPrice = ({ kind, price, off }: Offer) =>
  off && kind !== 'percentage' ? roundToCents(price * (1 - off / 100)) : null;

function showOffer({ now }: Account, offer: Offer, activatedAt?: string) {
  const discounted = discountedPrice(offer);
  // Replaces a fact by null when the offer lists it in `lacks`.
  const known = <Value>(fact: NonNullable<Offer['lacks']>[number], value: Value) =>
    offer.lacks?.includes(fact) ? null : value;
  // The proportional price follows the discounted price where there is one, and is null for
  // combos. An offer without a number of days ends 6 days from now, so its end date moves along
  // with the clock.
  return {
    id: offer.id,
    name: offer.name,
    type: offer.kind,
    activated: Boolean(activatedAt),
    activated_at: activatedAt,
    price: known('price', offer.price),
    discounted_price: discounted,
    discount_percentage: offer.off ?? 0,
    take: offer.take,
    pay: offer.pay,
    additional_points_rate: offer.points,
    cashback_percentage: offer.cashbackPercentage,
    cashback_absolute: offer.cashbackAmount,
    minimum_per_client: offer.minimum,
    maximum_per_client: offer.maximum,
    end_date: known('lastDay', dayFrom(now(), offer.days ?? 6)),
    image_url: known('picture', emojiPath(offer.picture)),
    measure_unit: offer.model.pack === 'kg' ? 'KG' : 'UN',
    product_type: offer.model.pack === 'kg' ? 'WEIGHT' : 'UNIT',
    processing_units:
      offer.kind === 'combo'
        ? null
        : known('price', proportionalPrice(offer.model, discounted ?? offer.price)),
  };
}

/**
 * A field that is null or left out does not filter.
 */
interface OfferFilter {
  unit?: string | null;
  personalized?: boolean | null;
  activatable?: boolean | null;
  types?: (string | null)[] | null;
  search?: string | null;
  departmentId?: string | null;
  categoryId?: string | null;
}

/** The offers for the caller. Each unit but the first lacks some of them. Guests get no personal offers. */
function offersFor(
  call: Call,
  { unit, personalized, activatable, types, search, departmentId, categoryId }: OfferFilter,
): Offer[] {
  // An unknown or missing unit counts as number 1 and sees the full range. Unit 2 misses the
  // offers at index 2, 10, 18 and so on, because (2 + 6) % 8 is 0.
  const { number } = findUnit(call.account, unit ?? '') ?? { number: 1 };
  const guest = !consumerOf(call);
  // An empty search gives one empty word, which every name contains, so nothing is filtered out.
  // Otherwise all words must occur in the name, in any order.
  const words = plain(search ?? '').split(/\s+/);
  // With `??` a filter that was not given is replaced by the offer's own value, so the comparison
  // holds. An explicit false still filters.
  return offers.filter(
    (offer, index) =>
      (number === 1 || (index + number * 3) % 8 !== 0) &&
      !(offer.personalized && guest) &&
      (personalized ?? offer.personalized) === offer.personalized &&
      (activatable ?? offer.activatable) === offer.activatable &&
      (!types?.length || types.includes(offer.kind)) &&
      words.every((word) => plain(offer.name).includes(word)) &&
      (!departmentId || offer.model.department.id === departmentId) &&
      (!categoryId || offer.model.section.id === categoryId),
  );
}

/**
 * Percentage offers have no discounted price and therefore sort by their full price.
 */
const payable = (offer: Offer) => discountedPrice(offer) ?? offer.price;
const orders = {
  // Treats all offers as equal, which leaves them in the order of the data because the sort is
  // stable.
  RELEVANCE: () => 0,
  ALPHABETICALLY_ASC: (a: Offer, b: Offer) => a.name.localeCompare(b.name, 'pt-BR'),
  ALPHABETICALLY_DESC: (a: Offer, b: Offer) => b.name.localeCompare(a.name, 'pt-BR'),
  BIGGER_DISCOUNT: (a: Offer, b: Offer) => (b.off ?? 0) - (a.off ?? 0),
  SMALLER_PRICE: (a: Offer, b: Offer) => payable(a) - payable(b),
};

export const offerResolvers: Resolvers = {
  appSales(
    {
      page,
      pageSize,
      sortBy,
      ...filter
    }: OfferFilter & { page: number; pageSize: number; sortBy?: keyof typeof orders | null },
    call,
  ) {
    const { account } = call;
    const consumer = consumerOf(call);
    // A guest has no activations, so all offers show as not activated.
    const activated = consumer ? activationsOf(account, consumer) : null;
    // Sorting in place is fine here because the filter has returned a new array, not the shared
    // `offers`.
    const found = offersFor(call, filter).sort(orders[sortBy ?? 'RELEVANCE']);
    const { entries, records } = pageOf(found, page, pageSize);
    return {
      page,
      records,
      appSales: entries.map((offer) => showOffer(account, offer, activated?.get(offer.id))),
    };
  },

  clubDepartments(filter: OfferFilter, call) {
    // Offers that need activation are left out by default. The filter is spread afterwards, so a
    // value sent by the caller wins, and an explicit null brings in both kinds.
    const found = offersFor(call, { activatable: false, ...filter });
    return departments
      .map(({ id, name, sections }) => ({
        id,
        name,
        categories: sections.filter((section) => found.some(({ model }) => model.section.id === section.id)),
      }))
      .filter(({ categories }) => categories.length);
  },

  activateSale({ _id: id }: { _id: string }, call) {
    const { account } = call;
    const consumer = requireConsumer(call);
    // An offer that cannot be activated fails like an unknown id.
    const offer = offers.find((one) => one.id === id && one.activatable);
    if (!offer) throw notFound('Oferta não encontrada');
    // A used-up offer is answered with false and not with an error.
    if (offer.isUsedUp) return false;
    const activated = activationsOf(account, consumer);
    // Activating again still gives true but keeps the time of the first activation.
    if (!activated.has(id)) activated.set(id, account.now().toISOString());
    return true;
  },

  banners({ unit }: { unit: string }, { account }) {
    const site = findUnit(account, unit);
    // An unknown unit gets an empty list, not an error.
    if (!site) return [];
    const brand = account.brand(site.flag);
    return clubBanners(site.number).map(({ picture, link = null, partner = null, isOutside = false }) => ({
      _id: `${unit}-${picture}`,
      image_url: picturePath(brand, `banner-${picture}`),
      type: isOutside ? 'EXTERNAL' : 'INTERNAL',
      link,
      fetch_custom_url: partner,
    }));
  },

  socialMedia({ unit }: { unit?: string | null }, { account }) {
    // An unknown or missing unit is looked up as number 0. Each network becomes a key of the
    // answer, all with the same page.
    const { number } = findUnit(account, unit ?? '') ?? { number: 0 };
    return Object.fromEntries(networksOf(number).map((network) => [network, '/pages/redes-sociais']));
  },
};
