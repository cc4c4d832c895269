/*
 * Joins an event's own properties with the common ones and hands them to `sendEvent`.
 */
import { useCallback } from 'react';
import { sendEvent, type EventProperties } from '~/platform/analytics';
import { readTag } from '~/platform/readTag';
import { useApp } from '../app/AppProvider';
import { readSession } from '../session/readSession';
import { commonProperties, type EEventName } from './analyticsEvents';

/** Sends events to product analytics, in builds that have a key for it. */
export function useMixPanel() {
  const { configuration, company } = useApp();
  const track = useCallback(
    ({ eventName, ...properties }: EventProperties & { eventName: EEventName }) => {
      // The session is read when the event happens, so `track` stays the same function after a
      // login and still reports the new customer.
      const common = commonProperties({ configuration, company, session: readSession() });
      // The event's own properties come last and win over common ones of the same name.
      void sendEvent(readTag('MIX_PANEL_KEY'), eventName, { ...common, ...properties });
    },
    [configuration, company],
  );
  return { track };
}
