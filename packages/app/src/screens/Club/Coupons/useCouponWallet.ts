import { usePagination } from '~/client/usePagination';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useWalletBenefitsQuery } from '~/graphql/wallet/walletBenefits';
import { translate } from '~/i18n/translate';
import { useOnFocus } from '~/navigation/useOnFocus';
import { useCouponStatus } from './useCouponStatus';

const pageSize = 100;

/** The coupons that the customer can use. They load again when the active one is used or deactivated. */
export function useCouponWallet() {
  const { showSnackbar } = useSnackBar();
  const queryResponse = useWalletBenefitsQuery({
    variables: { page: 1, pageSize },
    onError: () => showSnackbar(translate('screen.coupons_wallet.load_error'), 'danger'),
  });
  const { data, ...pages } = usePagination({ queryResponse, pageSize });
  const items = data?.walletBenefits?.items ?? [];

  // the first time the query loads by itself
  useOnFocus(() => {
    if (!pages.isLoading) void pages.onRefetch();
  });
  const [first] = items;
  useCouponStatus(first?.active ? first.benefitId : undefined, ({ active, consumedAt }) => {
    if (!active || consumedAt) void pages.onRefetch();
  });

  return { items, records: data?.walletBenefits?.records ?? items.length, ...pages };
}
