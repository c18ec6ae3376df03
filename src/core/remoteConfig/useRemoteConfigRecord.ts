import { useReactiveVar } from '@apollo/client/react';

import type { RemoteConfigKey } from '../config';
import { getRemoteConfigJsonValue, remoteConfigRevisionVar } from './remoteConfig';

/** One record of remote configuration, without the query for the user. */
export function useRemoteConfigRecord<Key extends RemoteConfigKey>(key: Key) {
  // The record changes outside of React, where the compiler can't see it.
  'use no memo';
  useReactiveVar(remoteConfigRevisionVar);
  return getRemoteConfigJsonValue(key);
}
