import { lazy, Suspense, useSyncExternalStore } from 'react';
import type { SwiperProps } from './Swiper';

const Loaded = lazy(async () => ({ default: (await import('./Swiper')).Swiper }));

const subscribe = () => () => {};

/** Only the tutorial needs it: it is loaded when it first shows, and never on a server. */
export function Swiper(props: SwiperProps) {
  const isInApp = useSyncExternalStore(
    subscribe,
    () => true,
    () => false,
  );
  return (
    isInApp && (
      <Suspense fallback={null}>
        <Loaded {...props} />
      </Suspense>
    )
  );
}
