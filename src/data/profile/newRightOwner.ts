import type { UploadFile } from '@/core/gateway';

import {
  isDeclaredChild,
  viewRightOwner,
  type RightOwnerIds,
  type RightOwnerView,
} from './rightOwnerView';
import {
  MAX_CHILDREN_LENGTH,
  type OrganizationHandler,
  type RightOwnerRequest,
} from './rightsOwners';

export type RightOwnerName = RightOwnerIds & {
  orgaId: string;
  rightOwnerType: NonNullable<RightOwnerRequest['type']>;
};

/** A family member who is being declared or edited. */
export type NewRightOwner = RightOwnerName & {
  relationship?: RightOwnerView['relationship'];
  firstname: string;
  lastname: string;
  /** Calendar days, "yyyy-MM-dd": `birthdate` for a child, `unionDate` for a partner. */
  birthdate: string;
  unionDate: string;
  /** Documents that the employer already has, to be kept. */
  storedFiles: NonNullable<RightOwnerView['files']>;
  /** Documents added now. */
  files: readonly UploadFile[];
  /** This child reaches the employer's limit. */
  isLastChild: boolean;
  /** Whether to offer adding another child. */
  canAddAnother: boolean;
};

/** Prefills the form with the latest declaration, or else with what the employer has on file. */
export function toNewRightOwner(
  { orgaId, rightOwnerType, rightOwnerId, rightsOwnerRequestId }: RightOwnerName,
  organization?: OrganizationHandler,
): NewRightOwner {
  const isChild = rightOwnerType === 'CHILD';
  const ids = { rightOwnerId, rightsOwnerRequestId };
  const view = viewRightOwner(organization, isChild, ids);
  const declared = isChild ? undefined : view.currentValues;
  const latest = declared?.firstname ? declared : view;
  const storedFiles = latest.files ?? [];
  const isLastChild = isChild && (organization?.childCount ?? 0) >= MAX_CHILDREN_LENGTH - 1;
  return {
    orgaId,
    rightOwnerType,
    ...ids,
    relationship: declared?.relationship,
    firstname: latest.firstname ?? '',
    lastname: latest.lastname ?? '',
    birthdate: latest.birthdate ?? '',
    unionDate: latest.unionDate ?? '',
    storedFiles,
    files: [],
    isLastChild,
    canAddAnother: isChild && !isLastChild && storedFiles.length === 0,
  };
}

type DeclaredChild = Partial<
  Pick<RightOwnerRequest, 'rightOwnerId' | 'firstname' | 'lastname' | 'birthdate'>
> &
  Partial<Pick<NewRightOwner, 'storedFiles'>>;

/** Adds a child locally as soon as it is declared: the refetch may take a while. */
export function addDeclaredChild(
  organization: OrganizationHandler,
  { storedFiles = [], ...child }: DeclaredChild,
): OrganizationHandler {
  if (isDeclaredChild(organization, child)) return organization;
  const { children, childCount } = organization;
  const { rightOwnerId = null, firstname = null, lastname = null, birthdate = null } = child;
  const record = {
    additionalRequest: null,
    rightOwnerRequest: {
      id: `${firstname} ${lastname} ${birthdate}`,
      rightOwnerId,
      type: 'CHILD' as const,
      firstname,
      lastname,
      relationship: null,
      unionDate: null,
      birthdate,
    },
    documents: storedFiles,
    comment: null,
    status: 'TO_CHECK' as const,
  };
  const request = children.request ?? { id: 'declared', type: null, status: null, records: [] };
  const records = [...(request.records ?? []), record];
  return {
    ...organization,
    childCount: rightOwnerId ? childCount : childCount + 1,
    children: { ...children, request: { ...request, status: 'IN_PROGRESS', records } },
  };
}
