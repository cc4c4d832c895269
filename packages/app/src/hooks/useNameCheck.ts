import { useState } from 'react';
import * as v from 'valibot';
import { client } from '~/client/client';
import { CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY } from '~/graphql/consumer/checkConsumerHasLoginAndPassword';
import { normalizeUsername } from '~/utils/text';
import { useLookup } from './useLookup';

const delay = 500;

/**
 * Whether an e-mail or a document can become a new customer's login name. `refusalOf` says what a field is told after
 * an answer, if anything; an answer may lack what was asked.
 */
export function useNameCheck(refusalOf: (isTaken: boolean | undefined) => string | undefined) {
  const { isAsking, isPending, lookUp, cancel } = useLookup(delay);
  const [refusals] = useState(() => new Map<string, string>());

  /** Fails when the gateway can't be asked. */
  async function isFree(name: string): Promise<boolean> {
    const { data } = await client.query({
      query: CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
      variables: { username: normalizeUsername(name) },
      fetchPolicy: 'no-cache', // what a guest types mustn't stay on the device
    });
    const refusal = refusalOf(data?.checkConsumerHasLoginAndPassword?.consumerExists);
    if (refusal) refusals.set(name, refusal);
    else refusals.delete(name);
    return !refusal;
  }

  return {
    isAsking,
    isPending,
    cancel,
    isFree,
    /** Asks about a name that is being typed, once it stands still. The schema's rule knows the answer by `onAnswer`. */
    check: (name: string, onAnswer: () => void) => lookUp(() => isFree(name), onAnswer),
    /** For the field's schema. */
    rule: v.check<string, (issue: v.CheckIssue<string>) => string>(
      (name) => !refusals.has(name),
      ({ input }) => refusals.get(input) ?? '',
    ),
  };
}
