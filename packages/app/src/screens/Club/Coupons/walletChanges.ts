import { changeOnce } from '~/client/changeOnce';
import { client } from '~/client/client';
import { graphQLErrors } from '~/client/graphQLErrors';
import { ACTIVATE_BENEFIT_MUTATION } from '~/graphql/wallet/activateBenefit';
import { ADD_BENEFIT_TO_WALLET_MUTATION } from '~/graphql/wallet/addBenefitToWallet';
import { COUPON_STATUS_QUERY } from '~/graphql/wallet/couponStatus';
import { WALLET_BENEFITS_QUERY } from '~/graphql/wallet/walletBenefits';

// These requests need the gateway's latest answer, and don't change the wallet's list in the cache.
const uncached = { fetchPolicy: 'no-cache' } as const;

export async function fetchStatus(id: string) {
  const variables = { benefitInWalletId: id };
  const { data } = await client.query({ query: COUPON_STATUS_QUERY, variables, ...uncached });
  return data?.benefitInWallet;
}

/**
 * Whether the first coupon is active: the gateway lists the active one first. If it doesn't answer, the cache decides.
 */
export async function isAnyActive() {
  const question = { query: WALLET_BENEFITS_QUERY, variables: { page: 1, pageSize: 1 } };
  const answer = await client.query({ ...question, ...uncached }).catch(() => undefined);
  const data = answer?.data ?? client.readQuery(question);
  return data?.walletBenefits?.items[0]?.active ?? false;
}

/** Loads the wallet again if it is open: the customer may have gone back to it before the answer arrived. */
function refreshWallet() {
  for (const query of client.getObservableQueries())
    if (query.queryName === 'WalletBenefits') query.refetch().catch(() => {}); // the wallet shows the failure
}

/** Activates or deactivates a coupon, and returns whether that has worked. */
export async function switchCoupon(id: string, active: boolean): Promise<boolean> {
  try {
    return await changeOnce({
      name: `coupon ${id} ${active ? 'on' : 'off'}`,
      async send(context) {
        const variables = { benefitId: id, active };
        const { data } = await client.mutate({ mutation: ACTIVATE_BENEFIT_MUTATION, variables, context });
        return !data?.activateBenefitInWallet?.error;
      },
      find: async () => (await fetchStatus(id))?.active === active || undefined,
    });
  } catch {
    return false;
  } finally {
    refreshWallet();
  }
}

/** Adds the coupon of a code to the wallet. Returns it, maybe without its id, or nothing if the code was refused. */
export async function redeemCode(code: string): Promise<{ benefitId?: string | null } | undefined> {
  const inCapitals = code.toUpperCase();
  try {
    return await changeOnce({
      name: `code ${inCapitals}`,
      async send(context) {
        const variables = { code };
        const { data } = await client.mutate({
          mutation: ADD_BENEFIT_TO_WALLET_MUTATION,
          variables,
          context,
        });
        const answer = data?.addBenefitToWallet;
        return answer?.error ? undefined : (answer ?? {});
      },
      async find() {
        const variables = { page: 1, pageSize: 100 };
        const { data } = await client.query({ query: WALLET_BENEFITS_QUERY, variables, ...uncached });
        const hasCode = (coupon: { code: string }) => coupon.code.toUpperCase() === inCapitals;
        return data?.walletBenefits?.items.find(hasCode);
      },
    });
  } catch (error) {
    if (graphQLErrors(error).length) return undefined;
    throw error;
  } finally {
    refreshWallet();
  }
}
