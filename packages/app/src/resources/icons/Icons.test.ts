/*
 * Compares the keys of `Icons` with a list written out by hand, so that renaming, adding or
 * removing a picture fails here until the list is changed too.
 */
import { ImageResources, Icons } from '..';

// the server's menus use these names
const keys = `
  lock offline refresh contact_us mail phone offer points_machine points_question points_ticket points_vector
  points_voucher points_mini_voucher shared_ios shared_android newspaper google facebook cashback no_cashback
  exclamation locked interrogation filter_back clover chevron_double_down chevron_double_up raffle_coupons
  raffle_products raffle_winner_icon raffle_lose_icon scroll robot cog book-open ticket-alt shopping-basket
  piggy-bank login logout ecommerce_icon club_icon category home shopping-list order shopping_cart
  offer_placeholder add_to_list navbar splash coupons_plus coupon coupon_broken coupon_circle
`.match(/\S+/g)!;

test('there is a picture for each of the 55 keys and for no other', () => {
  // Object keys are unique, so a name listed twice also fails in the comparison below.
  expect(keys).toHaveLength(55);
  expect(Object.keys(Icons).sort()).toEqual([...keys].sort());
  expect(keys.filter((key) => typeof Icons[key] !== 'function')).toEqual([]);
  expect(Icons['shopping-bag']).toBeUndefined();
  // On an ordinary object this would find the inherited `Object` function; it is undefined because
  // `Icons` has no prototype.
  expect(Icons.constructor).toBeUndefined();
  expect(Icons.offer_placeholder).toBe(ImageResources.NotFoundOffer);
});
