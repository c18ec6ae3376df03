import { useReactiveVar } from '@apollo/client/react';

import type { RemoteConfigKey } from '../config';
import { getRemoteConfigJsonValue, remoteConfigRevisionVar } from './remoteConfig';

/** One record of remote configuration, for whoever need not know the user. */
export function useRemoteConfigRecord<Key extends RemoteConfigKey>(key: Key) {
  // The record changes outside of what the compiler can see.
  'use no memo';
  useReactiveVar(remoteConfigRevisionVar);
  return getRemoteConfigJsonValue(key);
}
