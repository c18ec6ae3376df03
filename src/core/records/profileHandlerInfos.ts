import type { SchemaType } from '@/graphql/schemaTypes';

import { createUserRecord } from './createUserRecord';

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

export type Children = {
  isActivated?: boolean;
  request?: SchemaType<'PacEpRequest'>;
  treated?: SchemaType<'PacRightsOwnerChild'>[];
};

export type PartnerInformation = SchemaType<'PacRightOwnerRequest'> & {
  status?: SchemaType<'PacRequestStatus'>;
  files?: SchemaType<'PacDocument'>[];
};

export type Partner = {
  isActivated?: boolean;
  informations?: PartnerInformation;
};

/** What one employer knows of the user's partner and children. */
export type OrganizationHandler = {
  orgaId: string;
  orgaName: string;
  childCount?: number;
  children?: Children;
  partner?: Partner;
};

/** The form of the partner or child being declared; dates are "yyyy-MM-dd". */
export type NewRightOwner = {
  firstname?: string;
  lastname?: string;
  birthdate?: string;
  relationship?: string;
  unionDate?: string;
  [field: string]: unknown;
};

export type ProfileHandlerInfos = {
  profileStatus: ProfileStatus;
  organizations?: OrganizationHandler[];
  newRightOwner?: NewRightOwner;
  rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE;
};

export const initialProfileHandlerInfos: ProfileHandlerInfos = {
  organizations: undefined,
  profileStatus: ProfileStatus.UNKNOWN,
  newRightOwner: undefined,
  rightOwnerOperationType: RIGHT_OWNER_OPERATION_TYPE.UNKNOWN,
};

export const profileHandlerInfosVar = createUserRecord(initialProfileHandlerInfos);
