import { cacheHelper } from '~/client/cacheHelper';
import { DELIVERY_TYPE_QUERY } from '~/client/localState';
import { translate } from '~/i18n/translate';
import type { RouteName } from '~/navigation/routeNames';
import { AppError } from '~/utils/AppError';
import { useApp } from '../app/AppProvider';
import { chooseFirstStore } from './chooseFirstStore';
import { storeChoice } from './storeChoice';

/**
 * Returns a function that starts the choice of a store, by calling `open` with the first screen. Some retailers don't
 * let their customers choose: then it chooses a store itself. Undefined if there is no store to choose.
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
