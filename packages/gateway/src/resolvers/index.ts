import type { Resolvers } from '../call';
import { addressResolvers } from './addresses';
import { cartResolvers } from './cart';
import { catalogueResolvers } from './catalogue';
import { checkoutResolvers } from './checkout';
import { consumerResolvers } from './consumer';
import { listResolvers } from './lists';
import { messageResolvers } from './messages';
import { offerResolvers } from './offers';
import { orderResolvers } from './orders';
import { passwordResolvers } from './password';
import { pointsResolvers } from './points';
import { raffleResolvers } from './raffles';
import { retailerResolvers } from './retailer';
import { savingsResolvers } from './savings';
import { storeResolvers } from './stores';
import { walletResolvers } from './wallet';

/** The resolvers of all queries and mutations in the schema. */
export const resolvers: Resolvers = {
  ...retailerResolvers,
  ...storeResolvers,
  ...consumerResolvers,
  ...passwordResolvers,
  ...addressResolvers,
  ...catalogueResolvers,
  ...cartResolvers,
  ...checkoutResolvers,
  ...orderResolvers,
  ...messageResolvers,
  ...offerResolvers,
  ...walletResolvers,
  ...pointsResolvers,
  ...raffleResolvers,
  ...savingsResolvers,
  ...listResolvers,
};
