import { useEffect, useEffectEvent } from 'react';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { antiFraud } from '~/platform/antiFraud';

/** For a store that has its orders judged: what names this device to the service. */
export function useClearSale() {
  const { favoriteStore } = useConsumer();
  const isUsed = favoriteStore?.useClearSale;

  const watch = useEffectEvent(() => (isUsed ? antiFraud.watchDevice() : undefined));
  useEffect(() => watch(), []);

  return { getSessionId: async () => (isUsed ? antiFraud.sessionId() : '') };
}
