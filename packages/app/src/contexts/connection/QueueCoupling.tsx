import { useEffect } from 'react';
import { queueLink } from '~/client/client';
import { useConnection } from './ConnectionProvider';

/** Holds what the app sends while it is offline. */
export function QueueCoupling() {
  const { isOnline } = useConnection();
  useEffect(() => {
    if (isOnline) queueLink.open();
    else queueLink.close();
  }, [isOnline]);
  return null;
}
