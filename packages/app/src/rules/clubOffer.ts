import type { AppSale } from '~/graphql/clubOffers/appSaleFragment';
import { translate } from '~/i18n/translate';
import { currency } from '~/utils/currency';
import { formatNumber } from '~/utils/numbers';

/** The kinds of offers, which decide the words on their cards. */
const OfferCardType = {
  RegularDiscount: 'RegularDiscount',
  PercentageDiscount: 'PercentageDiscount',
  DiscountWithMinimum: 'DiscountWithMinimum',
  TakePay: 'TakePay',
  Combo: 'Combo',
  PointsOnly: 'PointsOnly',
  PointsWithPriceOne: 'PointsWithPriceOne',
  CashbackOnly: 'CashbackOnly',
  CashbackWithPriceOne: 'CashbackWithPriceOne',
  Generic: 'Generic',
} as const;
type OfferCardType = keyof typeof OfferCardType;

type Terms = Partial<AppSale>;

export const isDiscounted = ({ price, discounted_price }: Terms) =>
  Boolean(discounted_price) && discounted_price! < (price ?? 0);

function cardTypeOf(offer: Terms): OfferCardType {
  const { type, price, minimum_per_client, additional_points_rate } = offer;
  if (type === 'combo') return 'Combo';
  if (type === 'takepay') return 'TakePay';
  if (type === 'percentage') return 'PercentageDiscount';
  if (isDiscounted(offer)) return minimum_per_client ? 'DiscountWithMinimum' : 'RegularDiscount';
  if (additional_points_rate) return price ? 'PointsWithPriceOne' : 'PointsOnly';
  if (offer.cashback_absolute || offer.cashback_percentage) {
    return price ? 'CashbackWithPriceOne' : 'CashbackOnly';
  }
  return 'Generic';
}

const textOf = (key: string, parameters?: Parameters<typeof translate>[1]) =>
  translate(`component.club.offer.${key}`, parameters);

/** Such as "-25%", or null without a discount. */
function discountOf({ discount_percentage }: Terms) {
  const value = Math.floor(discount_percentage ?? 0);
  return value > 0 ? textOf('box_text.discount_percentage', { value }) : null;
}

function cashbackText({ cashback_percentage: percentage, cashback_absolute: amount }: Terms) {
  if (percentage) return textOf('box_text.cashback_percentage', { value: `${formatNumber(percentage)}%` });
  // a percentage of 0 means no cashback, whatever the amount says
  return percentage === 0 || !amount ? null : textOf('box_text.cashback', { value: currency(amount) });
}

function pointsText({ additional_points_rate: rate }: Terms) {
  return rate ? textOf('box_text.points', { value: Math.floor(rate) }) : null;
}

/** The text in a card's coloured box. Offers whose price says it all have none. */
const boxTexts: Partial<Record<OfferCardType, (offer: Terms) => string | null | undefined>> = {
  PercentageDiscount: discountOf,
  TakePay: ({ take, pay }) => (take && pay ? textOf('box_text.takepay', { take, pay }) : null),
  Combo: ({ name }) => name?.trim(),
  PointsOnly: pointsText,
  PointsWithPriceOne: pointsText,
  CashbackOnly: cashbackText,
  CashbackWithPriceOne: cashbackText,
};

const headers: Record<OfferCardType, string> = {
  RegularDiscount: 'discount_percentage',
  PercentageDiscount: 'discount_percentage',
  DiscountWithMinimum: 'discount_with_minimum_other',
  TakePay: 'takepay',
  Combo: 'combo',
  PointsOnly: 'points',
  PointsWithPriceOne: 'points',
  CashbackOnly: 'cashback',
  CashbackWithPriceOne: 'cashback',
  Generic: 'generic',
};

function headerOf(offer: Terms, cardType: OfferCardType) {
  const { minimum_per_client: min, discount_percentage, take, pay } = offer;
  const value = Math.floor(discount_percentage ?? 0);
  const isFromOne = cardType === 'DiscountWithMinimum' && min === 1;
  const key = isFromOne ? 'discount_with_minimum_one' : headers[cardType];
  if (key === 'discount_percentage' && !value) return textOf('discount');
  return textOf(`header.${key}`, { value, min, take, pay });
}

/** Such as "Min: 2 | Max: 5  por CPF". A minimum of 1 is left out, and so is a maximum of 1 beside a minimum. */
function limitsOf({ minimum_per_client: min, maximum_per_client: max }: Terms) {
  const most = max && `Max: ${formatNumber(max)} `;
  const limits = [min && min > 1 && `Min: ${formatNumber(min)}`, max && max > 1 && most].filter(Boolean);
  if (!limits.length && most) limits.push(most);
  return limits.length ? `${limits.join(' | ')} por CPF` : null;
}

/** Such as "1 Kg por R$ 19,90". */
function unitPriceOf({ processing_units: units }: Terms) {
  const { proportional_unit: unit, proportional_amount: amount, relative_price: price } = units ?? {};
  if (!unit || !amount || !price) return null;
  const name = unit.charAt(0).toUpperCase() + unit.slice(1).toLowerCase();
  return `${formatNumber(amount)} ${name} por ${currency(price)}`;
}

/** Such as "28/12". It is cut out of the text, because the phone's time zone could shift a `Date` to another day. */
function lastDayOf({ end_date }: Terms) {
  const [, month, day] = /^\d+-(\d{2})-(\d{2})/.exec(end_date ?? '') ?? [];
  return day ? `${day}/${month}` : null;
}

/** The texts on an offer's card. A text is null, and isn't drawn, if the offer has no data for it. */
export function offerFacts(offer: Terms) {
  const cardType = cardTypeOf(offer);
  const { price, discounted_price, discount_percentage, product_type } = offer;
  return {
    cardType,
    header: headerOf(offer, cardType),
    boxText: boxTexts[cardType]?.(offer) || null,
    price: price ? currency(discounted_price || price) : null,
    /** Struck through beside the lower price. */
    earlierPrice: (discount_percentage ?? 0) > 0 && isDiscounted(offer) ? currency(price) : null,
    discount: discountOf(offer),
    measure: product_type ? textOf(`product_measure.${product_type}`) : null,
    limits: limitsOf(offer),
    unitPrice: unitPriceOf(offer),
    lastDay: lastDayOf(offer),
  };
}

export type OfferFacts = ReturnType<typeof offerFacts>;

const soldAsCombo = ['combo', 'takepay'];

/** Such as "Min.: 2 un. / Max.: 10 un. por CPF;". */
export function limitLine({ type, product_type, ...offer }: Terms): string | null {
  const limit = (key: 'min' | 'max', value: number | null | undefined) => {
    if (!value) return [];
    const combo = value > 1 ? 'combos' : 'combo';
    const unit = soldAsCombo.includes(type ?? '') ? combo : (product_type ?? 'unit').toLowerCase();
    return [textOf(`limit_text.${key}`, { value, un: textOf(`limit_text.${unit}`) })];
  };
  const limits = [...limit('min', offer.minimum_per_client), ...limit('max', offer.maximum_per_client)];
  return limits.length ? `${limits.join(' / ')} ${textOf('limit_text.by_document')}` : null;
}

/** The notes below an offer's details. */
export function offerNotes(offer: Terms): string[] {
  const { cardType, unitPrice, lastDay } = offerFacts(offer);
  const limits = limitLine(offer);
  const fromMinimum = offer.product_type === 'WEIGHT' ? 'with_minimum_kg' : 'with_minimum';
  return [
    cardType === 'DiscountWithMinimum' &&
      textOf(`price_discount.${fromMinimum}`, {
        value: currency(offer.discounted_price),
        min: offer.minimum_per_client,
      }),
    unitPrice && `* ${unitPrice}`,
    limits && `* ${limits}`,
    lastDay && textOf('legend_card', { date: lastDay }),
    textOf('stock_card'),
    textOf('image_card'),
  ].filter((note) => note !== null && note !== false);
}
