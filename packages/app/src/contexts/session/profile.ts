import type { VariablesOf } from 'gql.tada';
import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { ME_QUERY } from '~/graphql/consumer/me';
import { UPDATE_CONSUMER_MUTATION } from '~/graphql/consumer/updateConsumer';
import { device } from '~/platform/device';

type Changes = VariablesOf<typeof UPDATE_CONSUMER_MUTATION>;

/** The answer contains the customer's new record, which updates every screen that shows it. */
const send = (variables: Changes, context?: object) =>
  client.mutate({ mutation: UPDATE_CONSUMER_MUTATION, variables, context });

/** Returns true if the gateway has saved what was sent, and undefined otherwise. */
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

/** Throws if the acceptance couldn't be saved. */
export async function acceptTerms(terms: 'loyaltyTerms' | 'ecommerceTerms', version: string): Promise<void> {
  const imei = await device.uniqueId();
  if (!client.readQuery({ query: ME_QUERY })?.me) return;
  await send({ data: {}, [terms]: { imei, version } });
}
