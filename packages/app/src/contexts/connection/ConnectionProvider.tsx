/*
 * Keeps one boolean, `isOnline`, in step with two sources: the phone's reports and the provider's
 * own readings. Both pass through `isReachable`, and `mayComeBack` decides whether another reading
 * follows. One timer variable is shared by the readings, the reports and the cleanup, so that each
 * can cancel a waiting recheck.
 */
import { createContext, useContext, useEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { network, type NetworkState } from '~/platform/network';

interface Connection {
  /** Undefined outside the provider. */
  isOnline?: boolean;
}

const ConnectionContext = createContext<Connection>({});

const recheckDelay = 1000;

const isReachable = ({ isInternetReachable }: NetworkState) => isInternetReachable === true;
/**
 * An unknown reachability (null) counts as offline, but is worth another reading as long as a
 * network is connected.
 */
const mayComeBack = (state: NetworkState) => state.isConnected === true && !isReachable(state);

/**
 * Tells whether the internet can be reached. While the phone is connected to a network without internet, it checks
 * again every second.
 */
export function ConnectionProvider({ children }: PropsWithChildren) {
  const [isOnline, setIsOnline] = useState(true);

  useEffect(() => {
    let recheck: ReturnType<typeof setTimeout> | undefined;
    let isUnmounted = false;

    const check = async () => {
      clearTimeout(recheck);
      try {
        const state = await network.fetch();
        // A fetch can't be cancelled, so one that ends after unmounting must not start a new
        // timer.
        if (isUnmounted) return;
        setIsOnline(isReachable(state));
        if (mayComeBack(state)) recheck = setTimeout(check, recheckDelay);
      } catch (error) {
        // `isOnline` keeps its last value, which is true if no reading has succeeded yet.
        console.warn('[Connection-Error]:\n', error);
      }
    };
    void check();

    const unsubscribe = network.subscribe((state) => {
      setIsOnline(isReachable(state));
      if (mayComeBack(state)) void check();
      else if (!isReachable(state)) clearTimeout(recheck);
    });
    return () => {
      isUnmounted = true;
      clearTimeout(recheck);
      unsubscribe();
    };
  }, []);

  const connection = useMemo(() => ({ isOnline }), [isOnline]);
  return <ConnectionContext value={connection}>{children}</ConnectionContext>;
}

export const useConnection = () => useContext(ConnectionContext);
