/*
 * Shows where the order goes and lets the customer change it. orderPlace turns the delivery type,
 * the login, the address and the store into the text and icon of the bar. A press puts the
 * matching list into `sheet`, and that one value decides which of the two sheets is mounted and
 * whether it is open.
 */
import { useState } from 'react';
import { useNewAddress } from '~/components/address/AddressBottomSheet/newAddress';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { PlaceBar } from '~/components/home/PlaceBar';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useSelectedStore } from '~/contexts/selection/selection';
import { lateComponent } from '~/hooks/lateComponent';
import { orderPlace } from '../orderPlace';

/**
 * The import stands inside a function, so the bar can be drawn without the sheet's code.
 */
const AddressSheet = lateComponent(
  async () => (await import('~/components/address/AddressBottomSheet/AddressBottomSheet')).AddressBottomSheet,
);
const StoreSheet = lateComponent(
  async () => (await import('~/components/store/StoreBottomSheet/StoreBottomSheet')).StoreBottomSheet,
);

/** Shows the delivery address or the store to pick up at. A press opens a sheet to change it. */
export function LocationIndicator() {
  const { favoriteDeliveryType, addressData, isLoggedIn, saveAddressCache } = useConsumer();
  const [store, selectStore] = useSelectedStore();
  // Undefined until the first press, so neither sheet is mounted before it is needed.
  const [sheet, setSheet] = useState<{ lists: 'addresses' | 'stores'; isOpen: boolean }>();

  // Only the addresses go through useLoggedinAction; the stores can be opened by a guest directly.
  const chooseAddress = useLoggedinAction(() => setSheet({ lists: 'addresses', isOpen: true }), true);
  const chooseStore = () => setSheet({ lists: 'stores', isOpen: true });
  // Keeps `lists`, so the sheet stays mounted while it closes.
  const close = () => setSheet((current) => current && { ...current, isOpen: false });
  useNewAddress(saveAddressCache); // the address sheet does the same, but only once it has been opened

  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  const { label, icon } = orderPlace({ isDelivery, isLoggedIn, address: addressData, store });

  // Choosing the store that is already selected changes nothing, so selectStore is skipped for it.
  return (
    <>
      <PlaceBar icon={icon} label={label} onPress={isDelivery ? chooseAddress : chooseStore} />
      {sheet?.lists === 'addresses' && (
        <AddressSheet isOpen={sheet.isOpen} onClose={close} current={addressData} saveOnCache />
      )}
      {sheet?.lists === 'stores' && (
        <StoreSheet
          isOpen={sheet.isOpen}
          onClose={close}
          onChange={({ id }) => id !== store?.id && selectStore(id)}
        />
      )}
    </>
  );
}
