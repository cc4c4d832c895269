import { schema } from '../../../../gateway/src/schema';
import { ownFields } from './ownRecords';

/** Answered to everybody alike. */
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

test('every question of the schema is either the customer’s own or shared, so that no logout forgets one', () => {
  const questions = Object.keys(schema.getQueryType()!.getFields());
  expect([...ownFields, ...shared].sort()).toEqual(questions.sort());
});
