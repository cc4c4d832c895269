import { cacheHelper } from '~/client/cacheHelper';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';
import { AppError } from '~/utils/AppError';
import { useApp } from '../app/AppProvider';
import { chooseFirstStore } from './chooseFirstStore';
import { storeChoice } from './storeChoice';

/**
 * Begins the choice of a store in the way that suits the retailer: `open` shows its first screen. A retailer that asks
 * its customers nothing has the store chosen at once. Missing where there is no store to choose.
 */
export function useChooseStore() {
  const { company } = useApp();
  const choice = storeChoice(company);

  if (company?.skipInitialStep)
    return async () => {
      if (!(await chooseFirstStore())) throw new AppError(translate('screen.select_store.empty'));
    };
  if (!choice) return undefined;
  return async (open: (route: RouteName, params: object) => void) => {
    const { route, params, deliveryType } = choice;
    if (deliveryType) cacheHelper.writeQuery(DELIVERY_TYPE_QUERY, { deliveryType });
    open(route, params);
  };
}
