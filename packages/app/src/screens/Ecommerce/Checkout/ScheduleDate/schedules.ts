import type { ResultOf } from 'gql.tada';
import type { PICKUP_SCHEDULE_QUERY } from '~/graphql/checkout/cartPickUpSchedule';
import type { DELIVERY_SCHEDULE_QUERY } from '~/graphql/checkout/deliverySchedule';

type DeliveryAnswer = NonNullable<ResultOf<typeof DELIVERY_SCHEDULE_QUERY>['cartDeliverySchedule']>;
type PickUpAnswer = NonNullable<ResultOf<typeof PICKUP_SCHEDULE_QUERY>['cartPickUpSchedule']>;
type ServerDate = NonNullable<NonNullable<PickUpAnswer['scheduleDates']>[number]>;
type ServerRange = NonNullable<ServerDate['scheduleTimeRanges']>[number];

export interface TimeRange extends Omit<ServerRange, 'price'> {
  /** The price that is shown beside the hours. */
  price: number;
  /** The cost of these hours on top of the freight. */
  fee: number;
}

export interface ScheduleDay {
  date: string;
  disabled: boolean;
  scheduleTimeRanges: TimeRange[];
}

/** A freight, or picking up in the store, with the days that it offers. */
export interface Schedule {
  id: string;
  name: string;
  description: string;
  minOrderPrice: number;
  /** Whether it takes products that can only be picked up otherwise. */
  pickupOnlyProductsAllowed: boolean;
  hasMinValueOnCart: boolean;
  deliveryPrice: number;
  scheduleDates: ScheduleDay[];
}

const isThere = <Entry>(entry: Entry | null | undefined): entry is Entry => Boolean(entry);

/** Hours without a price show the freight's price, but add no fee to it. */
const daysOf = (dates: readonly (ServerDate | null)[] | null | undefined, usualPrice: number) =>
  (dates ?? []).filter(isThere).map(({ date, scheduleTimeRanges }) => ({
    date,
    disabled: !scheduleTimeRanges?.length,
    scheduleTimeRanges: (scheduleTimeRanges ?? []).map((range) => ({
      ...range,
      price: range.price ?? usualPrice,
      fee: range.price ?? 0,
    })),
  }));

/** The freights for a cart of this value. If the cart doesn't reach a freight's minimum, that freight has no days. */
export const deliverySchedules = (answer: DeliveryAnswer, cartValue: number): Schedule[] =>
  (answer.deliveries ?? []).filter(isThere).map((delivery) => {
    const { minOrderPrice, deliveryPrice, scheduleDates } = delivery;
    const hasMinValueOnCart = (minOrderPrice ?? 0) <= cartValue;
    return {
      id: delivery.id,
      name: delivery.name ?? '',
      description: delivery.description ?? '',
      minOrderPrice: minOrderPrice ?? 0,
      pickupOnlyProductsAllowed: Boolean(delivery.pickupOnlyProductsAllowed),
      hasMinValueOnCart,
      deliveryPrice: deliveryPrice ?? 0,
      scheduleDates: hasMinValueOnCart ? daysOf(scheduleDates, deliveryPrice ?? 0) : [],
    };
  });

export const pickUpSchedule = ({ scheduleDates }: PickUpAnswer): Schedule => ({
  id: 'pickUp',
  name: 'PickUp',
  description: 'receive_in_store',
  minOrderPrice: 0,
  pickupOnlyProductsAllowed: true,
  hasMinValueOnCart: true,
  deliveryPrice: 0,
  scheduleDates: daysOf(scheduleDates, 0),
});

/** Finds the hours with this id, if the freight still offers them. */
export const findRange = (schedule: Schedule | undefined, id: string | undefined) =>
  schedule?.scheduleDates
    .flatMap(({ scheduleTimeRanges }) => scheduleTimeRanges)
    .find((range) => range.id === id && !range.disabled);
