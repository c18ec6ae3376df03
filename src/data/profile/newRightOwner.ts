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

/** Somebody of the family who is being declared or changed. */
export type NewRightOwner = RightOwnerName & {
  relationship?: RightOwnerView['relationship'];
  firstname: string;
  lastname: string;
  /** Calendar days, "yyyy-MM-dd". A child has the one, a partner the other. */
  birthdate: string;
  unionDate: string;
  /** Documents that the employer has and shall keep. */
  storedFiles: NonNullable<RightOwnerView['files']>;
  /** Documents chosen now. */
  files: readonly UploadFile[];
  /** The employer takes no more children after this one. */
  isLastChild: boolean;
  /** The user may go on with another child. */
  canAddAnother: boolean;
};

/** Starts from what a partner was declared with, else from what the employer knows of somebody. */
export function toNewRightOwner(
  { orgaId, rightOwnerType, rightOwnerId, rightsOwnerRequestId }: RightOwnerName,
  organization?: OrganizationHandler,
): NewRightOwner {
  const isChild = rightOwnerType === 'CHILD';
  const ids = { rightOwnerId, rightsOwnerRequestId };
  const view = viewRightOwner(organization, isChild, ids);
  const declared = isChild ? undefined : view.currentValues;
  const first = declared?.firstname ? declared : view;
  const storedFiles = first.files ?? [];
  const isLastChild = isChild && (organization?.childCount ?? 0) >= MAX_CHILDREN_LENGTH - 1;
  return {
    orgaId,
    rightOwnerType,
    ...ids,
    relationship: declared?.relationship,
    firstname: first.firstname ?? '',
    lastname: first.lastname ?? '',
    birthdate: first.birthdate ?? '',
    unionDate: first.unionDate ?? '',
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

/** Counts a child as soon as it is declared: the employer's list may take a while to be read. */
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
