import { enableSalesReactiveVar, selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';

/** Returns a function that tells whether the customer can buy now. If not, it also shows the reason. */
export function useStoreSells() {
  const { showSnackbar } = useSnackBar();
  return () => {
    const obstacle = !selectedStoreIdReactiveVar()
      ? 'component.missing_place.store'
      : !enableSalesReactiveVar() && 'errors.external_sales_blocked';
    if (obstacle) showSnackbar(translate(obstacle), 'warning');
    return !obstacle;
  };
}
