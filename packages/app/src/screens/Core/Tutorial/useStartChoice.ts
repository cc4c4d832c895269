import { useState } from 'react';
import { cacheHelper } from '../../../client/cacheHelper';
import { SHOP_TYPE_QUERY, ShopTypes, TUTORIAL_DONE_QUERY } from '../../../client/localState';
import { useSnackBar } from '../../../components/SnackBar/useSnackBar';
import { useApp } from '../../../contexts/app/AppProvider';
import { hasShop, IAppType } from '../../../contexts/app/appType';
import { useConsumer } from '../../../contexts/consumer/ConsumerProvider';
import { chooseFirstStore } from '../../../contexts/selection/chooseFirstStore';
import { COMPANY_QUERY } from '../../../graphql/config/company';
import { storeChoice } from '../../../hooks/storeChoice';
import { useNavigator } from '../../../hooks/useNavigator';
import { translate } from '../../../i18n/translate';

function remember(shopType: ShopTypes) {
  cacheHelper.writeQuery(TUTORIAL_DONE_QUERY, { tutorialDone: true });
  cacheHelper.writeQuery(SHOP_TYPE_QUERY, { shopType });
}

const firstTime = 'true';

/** Where a new customer starts: in the online shop, or with the offers of a store near them. */
export function useStartChoice() {
  const { company, configuration, appType, tryAgain } = useApp();
  const { handleChangeFavoriteDeliveryType } = useConsumer();
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const [isChoosing, setChoosing] = useState(false);

  async function lookForStore() {
    if (!company) await tryAgain?.();
    const known = company ?? cacheHelper.readQuery(COMPANY_QUERY)?.company;
    if (!known) throw new Error('no company');

    if (known.skipInitialStep) {
      handleChangeFavoriteDeliveryType(known.hasStoresWithDelivery ? 'DELIVERY' : 'PICK_UP');
      if (!(await chooseFirstStore())) return false;
      navigate('tab_menu', { screen: 'tab_home' });
      return true;
    }
    const choice = storeChoice(known);
    if (!choice) return false;
    if (choice.deliveryType) handleChangeFavoriteDeliveryType(choice.deliveryType);
    navigate(choice.route, { firstTime, ...choice.params });
    return true;
  }

  async function handleBuyOnline() {
    remember(ShopTypes.Ecommerce);
    setChoosing(true);
    try {
      const isFound = await lookForStore();
      if (!isFound) showSnackbar(translate('screen.select_store.empty'), 'danger');
    } catch (error) {
      console.warn(error);
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
    setChoosing(false);
  }

  function handleBuyInPlace() {
    remember(ShopTypes.InPlace);
    if (appType === IAppType.ClubOnly) {
      navigate('select_store_new', { autoSelectStore: false, gestureEnabled: false });
    } else navigate('select_unit', { firstTime });
  }

  return {
    // what the retailer's shop offers is still on its way
    loadingOnline: isChoosing || (hasShop(configuration) && appType === IAppType.Loading),
    handleBuyOnline,
    handleBuyInPlace,
  };
}
