import type { ApolloCache } from '@apollo/client';
import {
  ACTIVATED_OFFERS,
  ADDRESS_QUERY,
  CART_SUMMARY_REMARK_QUERY,
  GET_CARD_QUERY,
  GET_TOKENIZED_CARD,
  RECENT_SEARCHES,
  TYPED_ADDRESS_QUERY,
} from '~/client/localState';
import { ME_QUERY } from '~/graphql/consumer/me';
import { forgetTaps } from '../cart/unsavedTaps';

/** The queries whose answers are about one customer. */
export const ownFields = [
  'activeVoucher',
  'appSales',
  'benefitInWallet',
  'cart',
  'cartDeliverySchedule',
  'cartDeliveryTypes',
  'cartOfflinePaymentMethods',
  'cartOnlinePaymentMethods',
  'cartPickUpSchedule',
  'checkConsumerHasLoginAndPassword',
  'clubDepartments',
  'clubShoppingList',
  'clubShoppingLists',
  'economizometer',
  'economizometerItems',
  'getPointsHistory',
  'getUserCashback',
  'getUserLuckyNumbers',
  'greenCouponAchievements',
  'greenCouponUserCoupons',
  'me',
  'order',
  'orders',
  'points',
  'pushMessages',
  'shoppingListItems',
  'shoppingLists',
  'vouchers',
  'walletBenefits',
];

/**
 * Deletes everything about a customer, so that the next one doesn't see it. Shared data and the chosen store stay. What
 * must outlast the end of a session, such as the notes on a purchase, bears the customer's id.
 */
export function removeOwnRecords(cache: ApolloCache) {
  forgetTaps();
  cache.batch({
    update() {
      for (const fieldName of ownFields) cache.evict({ id: 'ROOT_QUERY', fieldName });
      cache.writeQuery({ query: ME_QUERY, data: { me: null } });
      cache.writeQuery({ query: ACTIVATED_OFFERS, data: { activatedOffers: {} } });
      cache.writeQuery({ query: ADDRESS_QUERY, data: { address: null } });
      cache.writeQuery({ query: TYPED_ADDRESS_QUERY, data: { typedAddress: null } });
      cache.writeQuery({ query: GET_CARD_QUERY, data: { cardResponse: null } });
      cache.writeQuery({ query: GET_TOKENIZED_CARD, data: { tokenizedCard: null } });
      cache.writeQuery({ query: CART_SUMMARY_REMARK_QUERY, data: { cartSummaryRemark: null } });
      cache.writeQuery({ query: RECENT_SEARCHES, data: { searchTerms: [] } });
      cache.gc();
    },
  });
}
