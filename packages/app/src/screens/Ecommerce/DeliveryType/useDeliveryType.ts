/*
 * Turns each of the two choices into a press handler that first saves the type and then navigates
 * to a store search.
 */
import { useApp } from '~/contexts/app/AppProvider';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { storeSearch } from '~/contexts/selection/storeChoice';
import type { CartDeliveryType } from '~/graphql/enums';
import { useNavigator } from '~/navigation/useNavigator';

/** Saves the chosen delivery type, then opens the choice of a store that offers it. */
export function useDeliveryType() {
  const { company } = useApp();
  const { handleChangeFavoriteDeliveryType } = useConsumer();
  const { navigate, params } = useNavigator<'delivery_type'>();
  // Whatever isn't exactly the string 'true', a missing parameter included, goes on as 'false'.
  const firstTime = params?.firstTime === 'true' ? 'true' : 'false';

  // Calling this only builds the handler, so nothing is saved or opened until the press.
  const choose = (deliveryType: CartDeliveryType) => () => {
    handleChangeFavoriteDeliveryType(deliveryType);
    const search = storeSearch(deliveryType, company);
    // The search's own parameters come last, so they would win over a firstTime of the same name.
    navigate(search.route, { firstTime, ...search.params });
  };
  return { onDeliveryPress: choose('DELIVERY'), onPickupPress: choose('PICK_UP') };
}
