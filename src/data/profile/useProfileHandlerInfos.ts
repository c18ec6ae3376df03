import { useReactiveVar } from '@apollo/client/react';

import { profileHandlerInfosVar, type ProfileHandlerInfos } from '@/core/records';

/** Overwrites the given fields; a nested record or list is replaced whole. */
function setProfileHandlerInfos(changes: Partial<ProfileHandlerInfos>) {
  profileHandlerInfosVar({ ...profileHandlerInfosVar(), ...changes });
}

export function useProfileHandlerInfos() {
  return { profileHandlerInfos: useReactiveVar(profileHandlerInfosVar), setProfileHandlerInfos };
}
