import { enableSalesReactiveVar, selectedStoreIdReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';

/** Answers whether a store is chosen that sells to apps now. A customer who can't buy is told why. */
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
