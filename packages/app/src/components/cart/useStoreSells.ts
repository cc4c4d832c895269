import { enableSalesReactiveVar } from '~/client/variables';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { translate } from '~/i18n/translate';

/** Answers whether the store sells anything to apps now. A customer who can't buy is told so. */
export function useStoreSells() {
  const { showSnackbar } = useSnackBar();
  return () => {
    const sells = enableSalesReactiveVar();
    if (!sells) showSnackbar(translate('errors.external_sales_blocked'), 'warning');
    return sells;
  };
}
