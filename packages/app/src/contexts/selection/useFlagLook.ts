import { useEffect, useEffectEvent, useRef } from 'react';
import { selectedFlagIdReactiveVar } from '~/client/variables';
import { useApp } from '../app/AppProvider';

/**
 * Shows the app in a flag's colours as soon as the flag is tapped. A customer who leaves without choosing a unit gets
 * the colours of their own flag back.
 */
export function useFlagLook() {
  const { configuration, refetchConfig } = useApp();
  const ownFlagId = useRef(selectedFlagIdReactiveVar());
  const wornFlagId = useRef(configuration?.retailerFlagId ?? null);

  async function tryOn(retailerFlagId: string | null) {
    if (retailerFlagId === wornFlagId.current) return;
    wornFlagId.current = retailerFlagId;
    await refetchConfig?.({ retailerFlagId }).catch((error: unknown) => console.warn(error));
  }

  const giveBack = useEffectEvent(() => {
    selectedFlagIdReactiveVar(ownFlagId.current);
    void tryOn(ownFlagId.current);
  });
  useEffect(() => () => giveBack(), []);

  return {
    tryOn,
    /** The flag that is selected now is the customer's own from here on. */
    keep: () => void (ownFlagId.current = selectedFlagIdReactiveVar()),
  };
}
