import { useGreenCouponAchievementsQuery } from '~/graphql/savings/greenCouponAchievements';

/** What all members together have saved with paperless receipts. */
export function useAchievements() {
  const { data, loading, error, refetch } = useGreenCouponAchievementsQuery({
    fetchPolicy: 'cache-and-network',
  });
  const totals = data?.greenCouponAchievements;
  const isLoading = loading && !data;
  return {
    totals,
    isLoading,
    hasFailed: !isLoading && !data && Boolean(error),
    onTryAgain: () => void refetch().catch(() => {}), // `error` has the failure
    /** True also while the number isn't known yet. */
    hasNoReceipts: isLoading || (Boolean(data) && !Number(totals?.numberOfGreenReceipts)),
  };
}
