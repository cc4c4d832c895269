/*
 * Picks one label and one icon for the place of an order. The cases are tried in turn: pickup,
 * then a known address, and last whether the customer is logged in.
 */
import type { IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { translate } from '~/i18n/translate';

interface OrderPlace {
  label: string;
  icon: IconName;
}

type Choice = {
  isDelivery: boolean;
  isLoggedIn: boolean;
  address?: { street?: string | null; number?: string | null } | null;
  store?: { name: string; address?: { city?: { name?: string | null } | null } | null } | null;
};

/** The text and the icon for the place where the customer gets the order. */
export function orderPlace({ isDelivery, isLoggedIn, address, store }: Choice): OrderPlace {
  // Pickup comes first, so an address that is known as well has no effect on it.
  if (!isDelivery) {
    const city = store?.address?.city?.name;
    // Without a city the store's name is left out too.
    const location = city && `${store.name} - ${city}`;
    return { label: translate('screen.home.pickup_at', { location }), icon: 'store' };
  }
  if (address) {
    // Drops a missing part together with its comma: "Rua das Acácias" without a number stays as it
    // is, with "248" it becomes "Rua das Acácias, 248".
    const location = [address.street, address.number].filter(Boolean).join(', ');
    return { label: translate('screen.home.delivery_at', { location }), icon: 'location-dot' };
  }
  return isLoggedIn
    ? { label: translate('component.address_bottom_sheet.select_address'), icon: 'location-dot' }
    : { label: translate('screen.home.login_select_address'), icon: 'user' };
}
