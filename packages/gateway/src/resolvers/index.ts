import type { Resolvers } from '../call';
import { addressResolvers } from './addresses';
import { catalogueResolvers } from './catalogue';
import { consumerResolvers } from './consumer';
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
};
