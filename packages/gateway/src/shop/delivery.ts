import type { Account } from '../account';
import { addDays, dayOf } from '../clock';
import type { Address } from '../consumer';
import type { Site } from '../data/stores';
import { distance, streetAt } from '../places/search';
import { siteIds } from '../sites';
import type { Slot } from './cart';

export function servesAddress({ coordinates, delivery }: Site, address: Address | undefined): boolean {
  const point = address?.coordinates ?? (address && streetAt(address.postalCode)?.coordinates);
  return Boolean(point && coordinates && distance(point, coordinates) <= delivery);
}

interface Option {
  key: string;
  name: string;
  description: string;
  price: number;
  minimum: number;
  takesPickUpOnly: boolean;
  days: number;
  /** The available hours, and their extra fee. Null as the fee means that only the option's own price applies. */
  hours: [from: string, to: string, fee: number | null][];
}

const dayHours: Option['hours'] = [
  ['08:00', '10:00', 0],
  ['10:00', '12:00', 0],
  ['14:00', '16:00', 0],
  ['16:00', '18:00', 2.9],
  ['18:00', '20:00', 4.9],
];

const scheduled: Option = {
  key: 'programada',
  name: 'Programada',
  description: 'no dia e na hora que você escolher',
  price: 11.9,
  minimum: 0,
  takesPickUpOnly: false,
  days: 7,
  hours: dayHours,
};

const fromTheStore: Option = {
  ...scheduled,
  key: 'caminhao',
  name: 'Caminhão da loja',
  description: 'leva também produtos grandes',
  price: 24.9,
  minimum: 150,
  takesPickUpOnly: true,
  hours: [
    ['09:00', '12:00', null],
    ['14:00', '18:00', null],
  ],
};

const pickUp: Option = {
  ...scheduled,
  key: 'retirada',
  name: 'Retirada',
  description: 'no balcão da loja',
  price: 0,
  hours: dayHours.map(([from, to]) => [from, to, 0]),
};

/**
 * The available days and hours. An order takes at least two hours to pack, and there are no deliveries on Sunday
 * afternoons.
 */
function datesOf({ now, changes }: Account, site: Site, { days, hours }: Option) {
  const earliest = now().getTime() + 2 * 60 * 60 * 1000;
  return Array.from({ length: days }, (_, offset) => {
    const date = dayOf(addDays(now(), offset));
    const sunday = new Date(date).getUTCDay() === 0;
    return {
      date: `${date}T00:00:00.000Z`,
      scheduleTimeRanges: hours
        .map(([from, to, price], place) => ({
          id: `${siteIds(site).store}-${date}-${place}`, // the store's other options have the same ids
          fromTime: from,
          toTime: to,
          price,
          // the first hours of tomorrow are always full
          disabled: (offset === 1 && place === 0) || Boolean(changes.fullHours?.includes(from)),
        }))
        .filter(({ fromTime }) => !sunday || fromTime < '14:00')
        .filter(({ fromTime }) => new Date(`${date}T${fromTime}:00-03:00`).getTime() >= earliest),
    };
  });
}

const optionsOf = (site: Site) => (site.number === 1 ? [scheduled, fromTheStore] : [scheduled]);
const optionId = (site: Site, { key }: Option) => `${siteIds(site).store}-${key}`;

export const deliveryOptions = (account: Account, site: Site) =>
  optionsOf(site).map((option) => ({
    id: optionId(site, option),
    name: option.name,
    description: option.description,
    deliveryPrice: option.price,
    minOrderPrice: Math.max(option.minimum, site.smallestOrder.DELIVERY),
    pickupOnlyProductsAllowed: option.takesPickUpOnly,
    scheduleDates: datesOf(account, site, option),
  }));

export const pickUpDates = (account: Account, site: Site) => datesOf(account, site, pickUp);

/** Finds a slot by its id and the chosen delivery option's. Null if it is full or past by now. */
export function findSlot(account: Account, site: Site, rangeId: string, chosen?: string): Slot | null {
  for (const option of chosen ? optionsOf(site).filter((one) => optionId(site, one) === chosen) : [pickUp])
    for (const { date, scheduleTimeRanges } of datesOf(account, site, option)) {
      const range = scheduleTimeRanges.find(({ id, disabled }) => id === rangeId && !disabled);
      if (range)
        return {
          id: rangeId,
          option: chosen,
          date: date.slice(0, 10),
          from: range.fromTime,
          to: range.toTime,
          fee: range.price ?? 0,
          shippingType: option.name,
          shippingCost: option.price,
        };
    }
  return null;
}

/** The delivery regions of a store, from which the customer chooses. Most stores have none. */
export const regionsOf = (site: Site, cartValue: number) =>
  site.logistic === 'region'
    ? [
        ['centro', 'Centro e Vila Ipê', 50],
        ['jardins', 'Jardins e Parque Portugal', 80],
        ['chacaras', 'Chácaras e zona rural', 150],
      ].map(([key, name, minimumAmount]) => ({
        id: `${siteIds(site).store}-${key}`,
        name,
        minimumAmount,
        isValid: cartValue >= Number(minimumAmount),
      }))
    : [];
