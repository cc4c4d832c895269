/*
 * Runs `storeChoice` on retailers with different switches and compares the first screen and the
 * delivery type that is settled with it.
 */
import { storeChoice } from './storeChoice';

const places = { useGooglePlaces: true, filterByGeoLocalization: true };

test.each([
  [
    'delivers and lets customers pick up',
    { delivery: true, pickUp: true, ...places },
    'delivery_type',
    undefined,
  ],
  ['delivers', { delivery: true }, 'address_form', 'DELIVERY'],
  ['delivers, and searches places', { delivery: true, ...places }, 'address receive_at_home', 'DELIVERY'],
  [
    'delivers, and searches places without distances',
    { delivery: true, useGooglePlaces: true },
    'address_form',
    'DELIVERY',
  ],
  ['lets customers pick up', { pickUp: true }, 'select_store', 'PICK_UP'],
  [
    'lets them pick up, and searches places',
    { pickUp: true, ...places },
    'address receive_in_store',
    'PICK_UP',
  ],
  ['does neither', places, undefined, undefined],
])(
  'a retailer who %s',
  (_, { delivery, pickUp, ...company }: Record<string, boolean>, target, deliveryType) => {
    const choice = storeChoice({ ...company, hasStoresWithDelivery: delivery, hasStoresWithPickUp: pickUp });
    // Route and parameters become one text: `address` with `receive_at_home` gives 'address
    // receive_at_home', while empty `params` leave just the route. Without a store to choose,
    // `choice` is null, which the next line turns into the undefined of the table.
    const opened = choice && [choice.route, ...Object.values(choice.params)].join(' ');
    expect(opened ?? undefined).toBe(target);
    expect(choice?.deliveryType).toBe(deliveryType);
  },
);
