import { useEffect, useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';

/**
 * The address that a browser has kept counts if it is the customer's own; it may have been deleted on another device, or
 * be a former customer's. Whoever has kept none begins with their main one.
 */
export function useOwnAddress() {
  const { consumerData, addressData, saveAddressCache } = useConsumer();
  const [isChecked, setChecked] = useState(false);
  useEffect(() => {
    if (!consumerData || isChecked) return;
    // oxlint-disable-next-line react/set-state-in-effect -- once, with the first answer about the customer
    setChecked(true);
    const { addresses } = consumerData;
    if (addresses.some(({ id }) => id === addressData?.id)) return;
    saveAddressCache(addresses.find(({ main }) => main) ?? addresses[0] ?? null);
  }, [consumerData, addressData, isChecked, saveAddressCache]);
}
