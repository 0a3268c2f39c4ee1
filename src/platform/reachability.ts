import { getNetworkStateAsync } from 'expo-network';

export type Reachability = {
  /** Whether the Internet is reachable; undefined if unknown. */
  isReachable(): Promise<boolean | undefined>;
};
export const reachability: Reachability = {
  isReachable: () =>
    getNetworkStateAsync().then(
      (state) => state.isInternetReachable,
      () => undefined,
    ),
};
