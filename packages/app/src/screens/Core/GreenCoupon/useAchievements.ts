import { useGreenCouponAchievementsQuery } from '~/graphql/savings/greenCouponAchievements';

/** What all members together have spared by receipts without paper. */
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
    onTryAgain: () => void refetch().catch(() => {}), // the query tells its error
    /** Nobody has any, or nobody knows yet: there is no month to choose. */
    hasNoReceipts: isLoading || (Boolean(data) && !Number(totals?.numberOfGreenReceipts)),
  };
}
