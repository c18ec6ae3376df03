export {
  GET_ALL_ADDITIONAL_DATA,
  GET_ALL_RIGHTS_OWNER,
  PROFILE_STATE_INFORMATION,
} from './documents';
export { getProfileStatus } from './getProfileStatus';
export * from './newRightOwner';
export * from './profileHandlerInfos';
export * from './rightsOwners';
export * from './rightOwnerView';
export { useGetRightOwner } from './useGetRightOwner';
export { useProfileState } from './useProfileState';
export { useRightsOwner } from './useRightsOwner';
