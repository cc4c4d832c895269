import type { ResultOf } from 'gql.tada';
import type { PICKUP_SCHEDULE_QUERY } from '~/graphql/checkout/cartPickUpSchedule';
import type { DELIVERY_SCHEDULE_QUERY } from '~/graphql/checkout/deliverySchedule';

type DeliveryAnswer = ResultOf<typeof DELIVERY_SCHEDULE_QUERY>['cartDeliverySchedule'];
type PickUpAnswer = ResultOf<typeof PICKUP_SCHEDULE_QUERY>['cartPickUpSchedule'];
type ServerDate = PickUpAnswer['scheduleDates'][number];
type ServerRange = NonNullable<ServerDate['scheduleTimeRanges']>[number];

export interface TimeRange extends Omit<ServerRange, 'price'> {
  /** Tells these hours apart from those that another freight has under the same id. */
  key: string;
  /** The price that is shown beside the hours. */
  price: number;
  /** The cost of these hours on top of the freight. */
  fee: number;
}

interface ScheduleDay {
  date: string;
  disabled: boolean;
  scheduleTimeRanges: TimeRange[];
}

/** A freight, or picking up in the store, with the days that it offers. */
export interface Schedule {
  /** The freight's id, or its position if the gateway gives it none. */
  key: string;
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

/** Hours without a price show the freight's price, but add no fee to it. */
const daysOf = (dates: readonly ServerDate[] | null, usualPrice: number) =>
  (dates ?? []).map(({ date, scheduleTimeRanges }) => ({
    date,
    disabled: !scheduleTimeRanges?.length,
    scheduleTimeRanges: (scheduleTimeRanges ?? []).map((range) => ({
      ...range,
      key: [range.id, date, range.fromTime, range.toTime].join(),
      price: range.price ?? usualPrice,
      fee: range.price ?? 0,
    })),
  }));

/** The freights for a cart of this value. If the cart doesn't reach a freight's minimum, that freight has no days. */
export const deliverySchedules = (answer: DeliveryAnswer, cartValue: number): Schedule[] =>
  answer.deliveries.map((delivery, index) => {
    const { minOrderPrice, deliveryPrice, scheduleDates } = delivery;
    const hasMinValueOnCart = minOrderPrice <= cartValue;
    return {
      key: delivery.id ?? String(index),
      id: delivery.id ?? '',
      name: delivery.name,
      description: delivery.description ?? '',
      minOrderPrice,
      pickupOnlyProductsAllowed: delivery.pickupOnlyProductsAllowed,
      hasMinValueOnCart,
      deliveryPrice,
      scheduleDates: hasMinValueOnCart ? daysOf(scheduleDates, deliveryPrice) : [],
    };
  });

export const pickUpSchedule = ({ scheduleDates }: PickUpAnswer): Schedule => ({
  key: 'pickUp',
  id: 'pickUp',
  name: 'PickUp',
  description: 'receive_in_store',
  minOrderPrice: 0,
  pickupOnlyProductsAllowed: true,
  hasMinValueOnCart: true,
  deliveryPrice: 0,
  scheduleDates: daysOf(scheduleDates, 0),
});

const rangesOf = (schedule?: Schedule) =>
  schedule?.scheduleDates.flatMap(({ scheduleTimeRanges }) => scheduleTimeRanges) ?? [];

/** Whether the customer can choose any hours. */
export const offersHours = (schedule: Schedule | undefined) =>
  rangesOf(schedule).some(({ disabled }) => !disabled);

/** Finds the hours with this key, if the freight still offers them. */
export const findRange = (schedule: Schedule | undefined, key: string | undefined) =>
  rangesOf(schedule).find((range) => range.key === key && !range.disabled);
