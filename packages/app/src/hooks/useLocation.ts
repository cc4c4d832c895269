import { useEffect, useEffectEvent, useState } from 'react';
import type { Position } from '~/platform/position';
import { Service, useInjection } from '~/services';

/** The customer's position, read once. Null until it is known, or if it can't be read. */
export function useLocation(onFailure?: () => void): Position | null {
  const location = useInjection(Service.Location);
  const [position, setPosition] = useState<Position | null>(null);

  const fail = useEffectEvent((error: unknown) => {
    console.warn('no position:', error);
    onFailure?.();
  });
  useEffect(() => {
    let gone = false;
    location.getCurrentLocation().then(
      (found) => gone || setPosition(found),
      (error) => gone || fail(error),
    );
    return () => {
      gone = true;
    };
  }, [location]);

  return position;
}
