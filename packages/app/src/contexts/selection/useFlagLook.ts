import { useEffect, useEffectEvent, useRef } from 'react';
import { selectedFlagIdReactiveVar } from '~/client/variables';
import { useApp } from '../app/AppProvider';

/**
 * A retailer can have several brands, called flags. `preview` shows the app in the colours of the flag that a customer
 * looks at. If they leave without calling `keep`, the colours of their own flag come back.
 */
export function useFlagLook() {
  const { configuration, refetchConfig } = useApp();
  const ownFlagId = useRef(selectedFlagIdReactiveVar());
  const shownFlagId = useRef(configuration?.retailerFlagId ?? null);

  async function preview(retailerFlagId: string | null) {
    if (retailerFlagId === shownFlagId.current) return;
    shownFlagId.current = retailerFlagId;
    await refetchConfig?.({ retailerFlagId }).catch((error: unknown) => console.warn(error));
  }

  const restoreOwnFlag = useEffectEvent(() => {
    selectedFlagIdReactiveVar(ownFlagId.current);
    void preview(ownFlagId.current);
  });
  useEffect(() => () => restoreOwnFlag(), []);

  return {
    preview,
    /** Makes the selected flag the customer's own. */
    keep: () => void (ownFlagId.current = selectedFlagIdReactiveVar()),
  };
}
