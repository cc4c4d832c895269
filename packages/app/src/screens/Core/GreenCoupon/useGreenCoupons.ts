import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { usePagination } from '~/client/usePagination';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import {
  useGreenCouponUserCouponsQuery,
  type GREEN_COUPON_USER_COUPONS_QUERY,
} from '~/graphql/savings/greenCouponUserCoupons';
import { translate } from '~/i18n/translate';
import { dateHelper } from '~/utils/dates';
import { debounceTime } from '~/utils/debounceTime';

const pageSize = 20;
/** Milliseconds to wait before loading a month, because the customer may press on to another one. */
const monthPause = 500;

type Page = NonNullable<ResultOf<typeof GREEN_COUPON_USER_COUPONS_QUERY>['greenCouponUserCoupons']>;
export type GreenReceipt = NonNullable<Page['items'][number]>;

/** The customer's receipts of one month. */
export function useGreenCoupons() {
  const [month, setMonth] = useState(() => new Date());
  /** The month whose receipts are loaded. It follows `month` after a pause. */
  const [period, setPeriod] = useState(month);
  const { showSnackbar } = useSnackBar();
  const queryResponse = useGreenCouponUserCouponsQuery({
    variables: {
      startDate: dateHelper.firstDay(period),
      endDate: dateHelper.lastDay(period),
      page: 0,
      pageSize,
    },
    fetchPolicy: 'cache-and-network',
  });
  const { data, ...pages } = usePagination({
    queryResponse,
    pageSize,
    onError: () => showSnackbar(translate('errors.unexpected'), 'danger'),
  });
  const isChanging = month !== period;
  return {
    ...pages,
    isLoading: pages.isLoading || isChanging,
    coupons: (!isChanging && data?.greenCouponUserCoupons?.items) || [],
    month,
    onChangeDate(date: Date) {
      setMonth(date);
      debounceTime(() => setPeriod(date), monthPause, 'greenCouponMonth');
    },
  };
}
