import { useReactiveVar } from '@apollo/client/react';

import { createUserVar } from '@/core/state';

import type { NewRightOwner } from './newRightOwner';
import type { OrganizationHandler } from './rightsOwners';

export const ProfileStatus = {
  VALIDATED: 'VALIDATED',
  IN_PROGRESS: 'IN_PROGRESS',
  UNKNOWN: 'UNKNOWN',
  INCOMPLETE: 'INCOMPLETE',
} as const;
export type ProfileStatus = keyof typeof ProfileStatus;

export const RIGHT_OWNER_OPERATION_TYPE = {
  NEW_CHILD: 'NEW_CHILD',
  NEW_PARTNER: 'NEW_PARTNER',
  MODIFY_CHILD: 'MODIFY_CHILD',
  MODIFY_PARTNER: 'MODIFY_PARTNER',
  UNKNOWN: 'UNKNOWN',
} as const;
export type RIGHT_OWNER_OPERATION_TYPE = keyof typeof RIGHT_OWNER_OPERATION_TYPE;

export type ProfileHandlerInfos = {
  profileStatus: ProfileStatus;
  organizations?: readonly OrganizationHandler[];
  /** The declaration in progress. */
  newRightOwner?: NewRightOwner;
  rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE;
};

export const profileHandlerInfosVar = createUserVar<ProfileHandlerInfos>({
  profileStatus: ProfileStatus.UNKNOWN,
  rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE.UNKNOWN,
});

/** Shallow merge: nested records and lists are replaced as a whole. */
function setProfileHandlerInfos(changes: Partial<ProfileHandlerInfos>) {
  profileHandlerInfosVar({ ...profileHandlerInfosVar(), ...changes });
}

export function useProfileHandlerInfos() {
  return { profileHandlerInfos: useReactiveVar(profileHandlerInfosVar), setProfileHandlerInfos };
}
