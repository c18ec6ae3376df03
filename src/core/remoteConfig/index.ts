export { haveAvailableOrganization, haveAvailableUser } from './allowLists';
export { getRemoteConfigJsonValue, initRemoteConfig } from './remoteConfig';
export { useRemoteConfigJsonValue } from './useRemoteConfigJsonValue';
export { useRemoteConfigListener } from './useRemoteConfigListener';
export { useRemoteConfigRecord } from './useRemoteConfigRecord';
