import NetInfo from '@react-native-community/netinfo';

import type { Reachability } from '@/platform/reachability.types';

export const reachability: Reachability = {
  get: async () => (await NetInfo.fetch()).isInternetReachable,
  subscribe: (listener) =>
    NetInfo.addEventListener(({ isInternetReachable }) => listener(isInternetReachable)),
};
