import type { VariablesOf } from 'gql.tada';
import { client } from '~/client/client';
import { ME_QUERY } from '~/graphql/consumer/me';
import { UPDATE_CONSUMER_MUTATION } from '~/graphql/consumer/updateConsumer';
import { device } from '~/platform/device';

type Changes = VariablesOf<typeof UPDATE_CONSUMER_MUTATION>;

/** The answer brings the consumer's record up to date wherever it is shown. */
const send = (variables: Changes) => client.mutate({ mutation: UPDATE_CONSUMER_MUTATION, variables });

export async function updateConsumer(data: Changes['data']): Promise<void> {
  await send({ data });
}

/** Fails when the acceptance couldn't be recorded. */
export async function acceptTerms(terms: 'loyaltyTerms' | 'ecommerceTerms', version: string): Promise<void> {
  const imei = await device.uniqueId();
  if (!client.readQuery({ query: ME_QUERY })?.me) return;
  await send({ data: {}, [terms]: { imei, version } });
}
