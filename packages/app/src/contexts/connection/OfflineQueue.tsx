import { useEffect } from 'react';
import { queueLink } from '~/client/client';
import { useConnection } from './ConnectionProvider';

/** Holds requests back while the app is offline, and sends them when it is online again. */
export function OfflineQueue() {
  const { isOnline } = useConnection();
  useEffect(() => {
    if (isOnline) queueLink.open();
    else queueLink.close();
  }, [isOnline]);
  return null;
}
