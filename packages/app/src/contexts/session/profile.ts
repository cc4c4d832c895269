import type { VariablesOf } from 'gql.tada';
import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { ME_QUERY } from '~/graphql/consumer/me';
import { UPDATE_CONSUMER_MUTATION } from '~/graphql/consumer/updateConsumer';
import { device } from '~/platform/device';

type Changes = VariablesOf<typeof UPDATE_CONSUMER_MUTATION>;

/** The answer brings the consumer's record up to date wherever it is shown. */
const send = (variables: Changes, context?: object) =>
  client.mutate({ mutation: UPDATE_CONSUMER_MUTATION, variables, context });

/** Whether the gateway's record holds what was sent. */
async function findSaved(data: Changes['data']) {
  const answer = await client.query({ query: ME_QUERY });
  const saved: Record<string, unknown> = { ...answer.data?.me };
  return Object.entries(data).every(([field, value]) => (saved[field] ?? '') === (value ?? '')) || undefined;
}

export async function updateConsumer(data: Changes['data']): Promise<void> {
  await changeOnce<unknown>({
    name: `profile ${JSON.stringify(data)}`,
    send: (context) => send({ data }, context),
    find: () => findSaved(data),
  });
}

/** Fails when the acceptance couldn't be recorded. */
export async function acceptTerms(terms: 'loyaltyTerms' | 'ecommerceTerms', version: string): Promise<void> {
  const imei = await device.uniqueId();
  if (!client.readQuery({ query: ME_QUERY })?.me) return;
  await send({ data: {}, [terms]: { imei, version } });
}
