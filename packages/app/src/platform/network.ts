import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  /** Null until it is known. */
  isInternetReachable: boolean | null;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Answers the way to end the subscription. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}

/** An iPhone finds out by a request of its own, and any phone needs a moment when the app starts. */
const isKnown = ({ type, isInternetReachable }: NetworkState & { type: string }) =>
  isInternetReachable === true || (isInternetReachable === false && type !== 'unknown');

async function read(): Promise<NetInfoState> {
  const state = await NetInfo.fetch();
  if (isKnown(state)) return state;
  await new Promise((resolve) => setTimeout(resolve, 100));
  return read();
}

/** Tells only what is known: the app would take a phone that is still finding out for one without internet. */
export const network: Network = {
  fetch: read,
  subscribe: (listener) => NetInfo.addEventListener((state) => isKnown(state) && listener(state)),
};
