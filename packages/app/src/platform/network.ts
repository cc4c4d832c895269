import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  isConnected: boolean | null;
  /** Null while it isn't known yet. */
  isInternetReachable: boolean | null;
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Returns the function that ends the subscription. */
  subscribe(listener: (state: NetworkState) => void): () => void;
}

/** After the start, phones need a moment until they know the state of the network. */
const isKnown = ({ type, isInternetReachable }: NetworkState & { type: string }) =>
  isInternetReachable === true || (isInternetReachable === false && type !== 'unknown');

async function read(): Promise<NetInfoState> {
  const state = await NetInfo.fetch();
  if (isKnown(state)) return state;
  await new Promise((resolve) => setTimeout(resolve, 100));
  return read();
}

/** Reports only known states. Otherwise the app would show itself offline while the phone is still finding out. */
export const network: Network = {
  fetch: read,
  subscribe: (listener) => NetInfo.addEventListener((state) => isKnown(state) && listener(state)),
};
