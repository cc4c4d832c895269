import { COMPANY_QUERY } from '~/graphql/config/company';
import { CONFIGURATION_QUERY } from '~/graphql/config/configuration';
import { GET_ALL_STORES_QUERY } from '~/graphql/stores/getAllStores';
import { accountOf } from './accounts';
import { createServerClient } from './createServerClient';

/** Finds the retailer of a host, with the data that all of its pages need. Throws if the gateway doesn't answer. */
export async function openRetailer(host: string) {
  const values = accountOf(host);
  if (!values) return;
  const client = createServerClient(values.API_URL, host);
  const [configuration, company, stores] = await Promise.all([
    client.query({ query: CONFIGURATION_QUERY, variables: { retailerFlagId: null } }),
    client.query({ query: COMPANY_QUERY }),
    client.query({ query: GET_ALL_STORES_QUERY }),
  ]);
  return {
    values,
    client,
    company: company.data?.company,
    stores: stores.data?.stores ?? [],
    /** A retailer can close the shop for a while, or have no shop at all. */
    isOpen: configuration.data?.configuration?.ecommerce?.web?.active === true,
  };
}

export type Retailer = NonNullable<Awaited<ReturnType<typeof openRetailer>>>;
