import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAppSalesQuery } from '~/graphql/clubOffers/appSales';
import { useGetUserCashbackQuery } from '~/graphql/clubOffers/getUserCashback';
import { useOnReturnToApp } from '~/hooks/useOnReturnToApp';
import { translate } from '~/i18n/translate';
import { useOnReturnToScreen } from '~/navigation/useOnReturnToScreen';
import { fetchActiveDiscount, forgetBalance, isWithoutCashback } from './balance';

/** How many offers to show before the tile that opens the whole list. */
const LIMIT_INITIAL_SALES = 5;

/** The customer's cashback, and a few offers that give more of it. */
export function useCashback() {
  const { isLoggedIn, favoriteUnit } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const unit = favoriteUnit?.id_erp;
  const tellFailure = () => showSnackbar(translate('errors.unexpected'), 'warning');

  const balance = useGetUserCashbackQuery({
    skip: !isLoggedIn,
    onError: (error) => (isWithoutCashback(error) ? forgetBalance() : tellFailure()),
  });
  const offers = useAppSalesQuery({
    variables: {
      page: 1,
      pageSize: LIMIT_INITIAL_SALES,
      unit,
      types: ['cashback_absolute', 'cashback_percentage'],
    },
    skip: !unit,
    onError: tellFailure,
  });

  // the queries' `onError` shows a failure
  const refreshBalance = () => void (isLoggedIn && balance.refetch().catch(() => {}));
  const refreshOffers = () => void (unit && offers.refetch().catch(() => {}));

  useOnReturnToScreen(refreshBalance);

  const cashback = balance.data?.getUserCashback;
  // the till may have used up the discount; what shows stays if nobody can say
  useOnReturnToApp(Boolean(cashback?.activated_amount), () => {
    fetchActiveDiscount().catch((error) => isWithoutCashback(error) && forgetBalance());
  });

  const found = unit ? offers.data?.appSales : undefined;
  return {
    isLoggedIn,
    cashback,
    loadingCashback: balance.loading && !balance.data,
    hasBalanceFailed: !balance.data && Boolean(balance.error) && !isWithoutCashback(balance.error),
    sales: found?.appSales.slice(0, LIMIT_INITIAL_SALES) ?? [],
    hasMoreSales: (found?.records ?? 0) > LIMIT_INITIAL_SALES,
    loadingSales: offers.loading && !found,
    haveSalesFailed: !found && Boolean(offers.error),
    refreshBalance,
    refreshOffers,
  };
}

export type CashbackValue = ReturnType<typeof useCashback>;
