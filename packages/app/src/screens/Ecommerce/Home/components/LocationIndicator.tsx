import { useState } from 'react';
import { useNewAddress } from '~/components/address/AddressBottomSheet/newAddress';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { useLoggedinAction } from '~/components/account/LoginGuards/useLoggedinAction';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useSelectedStore } from '~/contexts/selection/selection';
import { lateComponent } from '~/hooks/lateComponent';
import { useTheme } from '~/theme/ThemeContext';
import { orderPlace } from '../orderPlace';

const AddressSheet = lateComponent(
  async () => (await import('~/components/address/AddressBottomSheet/AddressBottomSheet')).AddressBottomSheet,
);
const StoreSheet = lateComponent(
  async () => (await import('~/components/store/StoreBottomSheet/StoreBottomSheet')).StoreBottomSheet,
);

/** Says where the order goes, or where the customer gets it, and lets them change that. */
export function LocationIndicator() {
  const { favoriteDeliveryType, addressData, isLoggedIn, saveAddressCache } = useConsumer();
  const [store, selectStore] = useSelectedStore();
  const { colorScheme } = useTheme().components.header;
  const [sheet, setSheet] = useState<{ lists: 'addresses' | 'stores'; isOpen: boolean }>();

  const chooseAddress = useLoggedinAction(() => setSheet({ lists: 'addresses', isOpen: true }), true);
  const chooseStore = () => setSheet({ lists: 'stores', isOpen: true });
  const close = () => setSheet((current) => current && { ...current, isOpen: false });
  useNewAddress(saveAddressCache); // the sheet itself listens only once it has been opened

  const isDelivery = favoriteDeliveryType === 'DELIVERY';
  const { label, icon } = orderPlace({ isDelivery, isLoggedIn, address: addressData, store });

  return (
    <>
      <Touchable
        accessibilityLabel={label}
        onPress={isDelivery ? chooseAddress : chooseStore}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        gap="t2"
        height={40}
        px="t4"
      >
        <AwesomeIcon icon={icon} size="sm" colorScheme={colorScheme} />
        <Text raw fontWeight="600" numberOfLines={1} flexShrink={1} colorScheme={colorScheme}>
          {label}
        </Text>
        <AwesomeIcon icon="chevron-down" size="xs" colorScheme={colorScheme} />
      </Touchable>
      {sheet?.lists === 'addresses' && (
        <AddressSheet
          isOpen={sheet.isOpen}
          onClose={close}
          onChange={() => {}}
          current={addressData}
          saveOnCache
        />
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
