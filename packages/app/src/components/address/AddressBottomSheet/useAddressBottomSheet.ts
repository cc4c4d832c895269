/*
 * Supplies the address sheet with its list and actions. A picked address and one created at this
 * sheet's request both go through `select`, so they are saved, reported and followed by `onClose`
 * in the same way.
 */
import { useEffect } from 'react';
import type { DeliveryAddress } from '~/client/localState';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useAddressLazyQuery } from '~/graphql/addresses/addresses';
import type { ConsumerAddress } from '~/graphql/consumer/me';
import { useRouter } from '~/navigation/useRouter';
import { maxAddresses } from '~/rules/addresses';
import { useNewAddress } from './newAddress';

export interface AddressBottomSheetProps {
  isOpen: boolean;
  onClose: () => void;
  onChange?: (address: ConsumerAddress) => void;
  current?: DeliveryAddress | null;
  /** Also saves the address as the one that the customer has chosen for deliveries. */
  saveOnCache?: boolean;
}

export function useAddressBottomSheet({
  isOpen,
  onClose,
  onChange,
  saveOnCache = false,
}: AddressBottomSheetProps) {
  const { isLoggedIn, consumerData, saveAddressCache } = useConsumer();
  const { push } = useRouter();
  const [ask, { loading }] = useAddressLazyQuery();

  // the answer updates the customer's record in the cache, from which the list is read
  useEffect(() => {
    // A failed query is only logged; the list then stays as the cache has it.
    if (isLoggedIn && isOpen) ask().catch(console.warn);
  }, [ask, isLoggedIn, isOpen]);

  const list = (isLoggedIn && consumerData?.addresses) || [];

  const select = (address: ConsumerAddress) => {
    if (saveOnCache) saveAddressCache(address);
    onChange?.(address);
    onClose();
  };
  const expectNewAddress = useNewAddress(select);

  // Addresses that are already known count as fetched, even while a new query runs.
  return {
    list,
    isFetched: !loading || list.length > 0,
    showAddNew: isLoggedIn && list.length < maxAddresses,
    onChange: select,
    // The sheet closes but has to stay mounted: unmounting drops its listener, and the new address
    // would never reach `select`.
    onAddNew() {
      expectNewAddress();
      push(`/address_form?saveOnCache=${saveOnCache}&origin=addressSheet`);
      onClose();
    },
  };
}
