import type { Resolvers } from '../call';
import { addressResolvers } from './addresses';
import { cartResolvers } from './cart';
import { catalogueResolvers } from './catalogue';
import { checkoutResolvers } from './checkout';
import { consumerResolvers } from './consumer';
import { messageResolvers } from './messages';
import { orderResolvers } from './orders';
import { passwordResolvers } from './password';
import { retailerResolvers } from './retailer';
import { storeResolvers } from './stores';

/** Every root field of the schema, by the domain that answers it. */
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
};
