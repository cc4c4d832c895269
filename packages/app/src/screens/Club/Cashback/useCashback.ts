import { useRef } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAppSalesQuery } from '~/graphql/clubOffers/appSales';
import { useGetUserCashbackQuery } from '~/graphql/clubOffers/getUserCashback';
import { translate } from '~/i18n/translate';
import { useOnFocus } from '~/navigation/useOnFocus';
import { isWithoutCashback } from './balance';

/** How many offers stand before the tile that leads to all of them. */
export const LIMIT_INITIAL_SALES = 5;

/** What the customer has earned, and a few offers of their unit that earn more. */
export function useCashback() {
  const { isLoggedIn, favoriteUnit } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const unit = favoriteUnit?.id_erp;
  const tellFailure = () => showSnackbar(translate('errors.unexpected'), 'warning');

  const balance = useGetUserCashbackQuery({
    skip: !isLoggedIn,
    onError: (error) => isWithoutCashback(error) || tellFailure(),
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

  // the queries tell their errors
  const refreshBalance = () => void (isLoggedIn && balance.refetch().catch(() => {}));
  const refreshOffers = () => void (unit && offers.refetch().catch(() => {}));

  // the first time the query runs by itself
  const hasBeenHere = useRef(false);
  useOnFocus(() => {
    if (hasBeenHere.current) refreshBalance();
    hasBeenHere.current = true;
  });

  const found = unit ? offers.data?.appSales : undefined;
  return {
    isLoggedIn,
    cashback: balance.data?.getUserCashback,
    loadingCashback: balance.loading && !balance.data,
    hasBalanceFailed: !balance.data && Boolean(balance.error) && !isWithoutCashback(balance.error),
    sales: found?.appSales?.filter((offer) => offer !== null).slice(0, LIMIT_INITIAL_SALES) ?? [],
    hasMoreSales: (found?.records ?? 0) > LIMIT_INITIAL_SALES,
    loadingSales: offers.loading && !found,
    haveSalesFailed: !found && Boolean(offers.error),
    refreshBalance,
    refreshOffers,
  };
}

export type CashbackValue = ReturnType<typeof useCashback>;
