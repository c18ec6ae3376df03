export { PROFILE_STATE_INFORMATION } from './documents';
export { getProfileStatus } from './getProfileStatus';
export { useProfileHandlerInfos } from './useProfileHandlerInfos';
export { useProfileState } from './useProfileState';
