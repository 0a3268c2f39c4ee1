import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

export type Reachability = {
  /** Whether the Internet is reachable; undefined if unknown. */
  isReachable(): Promise<boolean | undefined>;
  /** Returns the unsubscribe function. */
  onChange(handler: (reachable: boolean | undefined) => void): () => void;
};
export const reachability: Reachability = {
  isReachable: () =>
    getNetworkStateAsync().then(
      (state) => state.isInternetReachable,
      () => undefined,
    ),
  onChange(handler) {
    const subscription = addNetworkStateListener((state) => handler(state.isInternetReachable));
    return () => subscription.remove();
  },
};
