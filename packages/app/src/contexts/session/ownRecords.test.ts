/*
 * Compares the fields of the gateway's query type with `ownFields` and the list of shared queries,
 * so a new query fails the test until it is put into one of the two.
 */
import { schema } from '../../../../gateway/src/schema';
import { ownFields } from './ownRecords';

/** The queries with the same answer for every customer. */
const shared = [
  'appMenuButtons',
  'appStores',
  'banners',
  'checkUpdate',
  'combo',
  'company',
  'configuration',
  'consumerAppAccounts',
  'currentFlyer',
  'ecommerceProduct',
  'ecommerceProducts',
  'getRaffleById',
  'getRecentAndOngoingRaffles',
  'passwordRecoveryChannels',
  'retailerFlags',
  'socialMedia',
  'store',
  'stores',
  'terms',
  'tutorial',
  'units',
];

test('every query of the schema is either a customer’s own or shared, so that a logout misses none', () => {
  const queries = Object.keys(schema.getQueryType()!.getFields());
  // Sorted, since the order doesn't matter. A name in both lists would appear twice and fail too.
  expect([...ownFields, ...shared].sort()).toEqual(queries.sort());
});
