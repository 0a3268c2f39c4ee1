import { getNetworkStateAsync } from 'expo-network';

export type Reachability = {
  /** Can the Internet be reached? undefined: the phone can't tell. */
  isReachable(): Promise<boolean | undefined>;
};
export const reachability: Reachability = {
  isReachable: () =>
    getNetworkStateAsync().then(
      (state) => state.isInternetReachable,
      () => undefined,
    ),
};
