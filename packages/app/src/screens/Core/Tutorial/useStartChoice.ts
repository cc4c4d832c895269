/*
 * Carries out the customer's first choice between shopping online and visiting a store. Either way
 * the choice is written to local state first, and then the matching screen opens. The online path
 * may have to load the company again, and it checks after waiting that the tutorial is still in
 * front, so that it doesn't navigate from under a customer who has left.
 */
import { cacheHelper } from '~/client/cacheHelper';
import { errorMessage } from '~/client/errorMessage';
import { SHOP_TYPE_QUERY, ShopTypes, TUTORIAL_DONE_QUERY } from '~/client/localState';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useApp } from '~/contexts/app/AppProvider';
import { hasShop, IAppType } from '~/contexts/app/appType';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { chooseFirstStore } from '~/contexts/selection/chooseFirstStore';
import { storeChoice } from '~/contexts/selection/storeChoice';
import { COMPANY_QUERY } from '~/graphql/config/company';
import { useOneAtATime } from '~/hooks/useOneAtATime';
import { useNavigation } from '~/navigation/library';
import { useNavigator } from '~/navigation/useNavigator';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';

/**
 * Called before any search for a store, so the tutorial stays done even if that search fails.
 */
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
  const navigation = useNavigation();
  const { showSnackbar } = useSnackBar();

  async function lookForStore() {
    // `company` belongs to the render in which the button was pressed and doesn't change during
    // the wait. That is why the reloaded company is read from the cache below.
    if (!company) await tryAgain?.();
    if (!navigation.isFocused()) return;
    const shop = company ?? cacheHelper.readQuery(COMPANY_QUERY)?.company;
    if (!shop) throw new Error('the company can’t be had');

    // With delivery available, for example, this stores 'DELIVERY', selects a first store and
    // opens the home tab without a question.
    if (shop.skipInitialStep) {
      handleChangeFavoriteDeliveryType(shop.hasStoresWithDelivery ? 'DELIVERY' : 'PICK_UP');
      if (!(await chooseFirstStore())) throw new AppError(translate('screen.select_store.empty'));
      // Choosing a store takes time too, so the focus is checked once more.
      if (navigation.isFocused()) navigate('tab_menu', { screen: 'tab_home' });
      return;
    }
    const choice = storeChoice(shop);
    if (!choice) throw new AppError(translate('screen.select_store.empty'));
    // Set only when the company leaves a single possibility; otherwise the next screen asks.
    if (choice.deliveryType) handleChangeFavoriteDeliveryType(choice.deliveryType);
    navigate(choice.route, { firstTime, ...choice.params });
  }

  const [buyOnline, isChoosing] = useOneAtATime(async () => {
    remember(ShopTypes.Ecommerce);
    // The error is handled here, so the customer sees a message and can press again.
    await lookForStore().catch((error: unknown) => showSnackbar(errorMessage(error), 'danger'));
  });

  function handleBuyInPlace() {
    remember(ShopTypes.InPlace);
    // A retailer with nothing but a club has its own screen for choosing a store, opened without
    // automatic selection and without the swipe back.
    if (appType === IAppType.ClubOnly) {
      navigate('select_store_new', { autoSelectStore: false, gestureEnabled: false });
    } else navigate('select_unit', { firstTime });
  }

  return {
    // the buttons wait for the shop's data
    loadingOnline: isChoosing || (hasShop(configuration) && appType === IAppType.Loading),
    // `void` drops the promise, so the button gets a plain handler; progress shows through
    // `loadingOnline`.
    handleBuyOnline: () => void buyOnline(),
    handleBuyInPlace,
  };
}
