import { useEffect, useState } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';

/**
 * Checks the delivery address that the browser has kept. If the customer has deleted it on another device, or if it is
 * another customer's, their main address takes its place.
 */
export function useOwnAddress() {
  const { consumerData, addressData, saveAddressCache } = useConsumer();
  const [isChecked, setChecked] = useState(false);
  useEffect(() => {
    if (!consumerData || isChecked) return;
    // oxlint-disable-next-line react/set-state-in-effect -- happens once, when the customer's data has arrived
    setChecked(true);
    const { addresses } = consumerData;
    if (addresses.some(({ id }) => id === addressData?.id)) return;
    saveAddressCache(addresses.find(({ main }) => main) ?? addresses[0] ?? null);
  }, [consumerData, addressData, isChecked, saveAddressCache]);
}
