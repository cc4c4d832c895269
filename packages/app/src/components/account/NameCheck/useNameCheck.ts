import { useState } from 'react';
import * as v from 'valibot';
import { client } from '~/client/client';
import { errorMessage } from '~/client/errorMessage';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY } from '~/graphql/consumer/checkConsumerHasLoginAndPassword';
import { useLookup } from '~/hooks/useLookup';
import { translate } from '~/i18n/translate';
import { channel } from '~/platform/channel';
import { normalizeUsername } from '~/utils/text';

const delay = 500;

interface NameCheckOptions {
  /** Whether a name needs a check: it is complete, and not the customer's own. */
  isAskedFor: (name: string) => boolean;
  /** The field's error, if any. `isTaken` is undefined if the gateway's answer lacks it. */
  refusalOf: (isTaken: boolean | undefined) => string | undefined;
  /** Whether a taken name is the customer's own. */
  isOwn?: (name: string) => Promise<boolean>;
}

/** Checks if an e-mail or a document is free as a login name: while the customer types, and before the next step. */
export function useNameCheck({ isAskedFor, refusalOf, isOwn }: NameCheckOptions) {
  const { showSnackbar } = useSnackBar();
  const { isAsking, isPending, lookUp, cancel } = useLookup(delay);
  const [refusals] = useState(() => new Map<string, string>());

  async function ask(name: string): Promise<boolean> {
    const { data } = await client.query({
      query: CHECK_CONSUMER_HAS_LOGIN_AND_PASSWORD_QUERY,
      variables: { username: normalizeUsername(name) },
      fetchPolicy: 'no-cache', // what a guest types mustn't stay on the device
    });
    const isTaken = data?.checkConsumerHasLoginAndPassword?.consumerExists;
    const refusal = refusalOf(isTaken && (await isOwn?.(name)) ? false : isTaken);
    if (refusal) refusals.set(name, refusal);
    else refusals.delete(name);
    return !refusal;
  }

  return {
    isAsking,
    isPending,

    /** A rule for the field's schema, which reports what `check` and `isFree` have found. */
    rule: v.check<string, (issue: v.CheckIssue<string>) => string>(
      (name) => !refusals.has(name),
      ({ input }) => refusals.get(input) ?? '',
    ),

    /** Asks the gateway once the customer pauses typing. */
    check(name: string, validateField: () => void) {
      if (isAskedFor(name)) lookUp(() => ask(name), validateField);
      else cancel();
    },

    /** Asks the gateway at once. If that fails, it tells the customer and returns undefined. */
    async isFree(name: string, validateField: () => Promise<unknown>): Promise<boolean | undefined> {
      if (!isAskedFor(name)) return true;
      try {
        const isFree = await ask(name);
        if (!isFree) await validateField();
        return isFree;
      } catch (error) {
        showSnackbar(channel === 'app' ? errorMessage(error) : translate('errors.unexpected'), 'danger');
      }
    },
  };
}
