import { createContext, useContext, useEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { network, type NetworkState } from '../../platform/network';

interface Connection {
  /** Missing outside the provider. */
  isOnline?: boolean;
}

const ConnectionContext = createContext<Connection>({});

const recheckDelay = 1000;

const isReachable = ({ isInternetReachable }: NetworkState) => isInternetReachable === true;
const mayComeBack = (state: NetworkState) => state.isConnected === true && !isReachable(state);

/** Follows whether the internet can be reached; while it may come back any moment, it looks every second. */
export function ConnectionProvider({ children }: PropsWithChildren) {
  const [isOnline, setIsOnline] = useState(true);

  useEffect(() => {
    let recheck: ReturnType<typeof setTimeout> | undefined;

    const readState = async () => {
      try {
        const state = await network.fetch();
        setIsOnline(isReachable(state));
        return state;
      } catch (error) {
        console.warn('[Connection-Error]:\n', error);
      }
    };
    const keepChecking = async () => {
      clearTimeout(recheck);
      const state = await readState();
      if (state && mayComeBack(state)) recheck = setTimeout(keepChecking, recheckDelay);
    };

    void readState();
    const unsubscribe = network.subscribe((state) => {
      setIsOnline(isReachable(state));
      if (mayComeBack(state)) void keepChecking();
      else if (!isReachable(state)) clearTimeout(recheck);
    });
    return () => {
      clearTimeout(recheck);
      unsubscribe();
    };
  }, []);

  return <ConnectionContext value={useMemo(() => ({ isOnline }), [isOnline])}>{children}</ConnectionContext>;
}

export function useConnection(): Connection {
  const connection = useContext(ConnectionContext);
  if (!connection) throw new Error('useConnection must be used within a ConnectionProvider');
  return connection;
}
