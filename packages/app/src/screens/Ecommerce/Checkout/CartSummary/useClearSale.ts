import { useEffect, useEffectEvent } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { antiFraud } from '~/platform/antiFraud';

/** For stores that have their orders checked for fraud: returns the id by which the service knows this device. */
export function useClearSale() {
  const { favoriteStore } = useConsumer();
  const isUsed = favoriteStore?.useClearSale;

  const watch = useEffectEvent(() => (isUsed ? antiFraud.watchDevice() : undefined));
  useEffect(() => watch(), []);

  return { getSessionId: async () => (isUsed ? antiFraud.sessionId() : '') };
}
