import { isFullyLoaded } from '@/core/gateway';
import type { ResultOf } from '@/graphql/graphql';

import type { GET_ALL_RIGHTS_OWNER } from './documents';

type User = NonNullable<ResultOf<typeof GET_ALL_RIGHTS_OWNER>['authenticatedUser']>;
type Profile = NonNullable<NonNullable<User['extendedProfiles']>[number]>;
type RightsOwners = NonNullable<Profile['rightsOwners']>;
type Request = NonNullable<Profile['childrenCurrentRequest']>;
type RequestRecord = NonNullable<Request['records']>[number];
type RecordStatus = RequestRecord['status'];

/** A child whom the employer has accepted. */
export type AcceptedChild = NonNullable<RightsOwners['children']>[number];

/** A partner or child as declared, until the employer has reviewed it. */
export type RightOwnerRequest = NonNullable<RequestRecord['rightOwnerRequest']>;

export type Children = {
  /** The employer accepts declarations, and its records could be read. */
  isActivated: boolean;
  /** Declarations that the employer has not moved to `treated` yet. */
  request: Profile['childrenCurrentRequest'];
  treated: readonly AcceptedChild[];
};

type AcceptedPartner = Omit<NonNullable<RightsOwners['partner']>, '__typename'>;

/** The partner whom the employer has accepted, with what has been declared since. */
export type PartnerInformation = Partial<AcceptedPartner> & {
  /** The employer's decision on the declaration, and the reason. */
  status?: RecordStatus;
  comment?: string | null;
  relationship?: AcceptedPartner['unionType'];
  request: Partial<RightOwnerRequest> & {
    status?: RecordStatus;
    files?: RequestRecord['documents'];
  };
};

export type Partner = Pick<Children, 'isActivated'> & { informations: PartnerInformation };

/** What one employer knows of the user's partner and children. */
export type OrganizationHandler = {
  orgaId: string;
  orgaName: string;
  childCount: number;
  children: Children;
  partner: Partner;
  /** Whether the user says that they have any; undefined until they answer. */
  hasDependentChildren?: { uuid: string; hasDependentChildren: boolean | null };
};

/** Maximum number of children per employer. */
export const MAX_CHILDREN_LENGTH = 10;

/** Accepted children without a newer declaration. */
export function getUnchangedChildren({ request, treated }: Children): AcceptedChild[] {
  const changed = new Set(
    request?.records?.map((record) => record.rightOwnerRequest?.rightOwnerId),
  );
  return treated.filter(({ id }) => !changed.has(id));
}

export type Named = Pick<Partial<RightOwnerRequest>, 'firstname' | 'lastname' | 'birthdate'>;

const getFullName = ({ firstname, lastname }: Named) => `${firstname} ${lastname}`.toLowerCase();

export const isSameChild = (a: Named, b: Named) =>
  a.birthdate === b.birthdate && getFullName(a) === getFullName(b);

/** A record without a status of its own gets one from the request. */
function readRecords(request: Profile['childrenCurrentRequest']) {
  const requestStatus: RecordStatus = request?.status === 'DONE' ? 'ACCEPTED' : 'TO_CHECK';
  return (
    request?.records?.map((record) => ({ ...record, status: record.status ?? requestStatus })) ?? []
  );
}

function toPartnerInformation({
  partnerCurrentRequest,
  rightsOwners,
}: Profile): PartnerInformation {
  const { partner } = rightsOwners ?? {};
  const [declared] = readRecords(partnerCurrentRequest);
  const record = partner && declared?.status === 'ACCEPTED' ? undefined : declared;
  const { status, comment, documents } = record ?? {};
  return {
    ...partner,
    status,
    comment,
    relationship: partner?.unionType,
    request: { ...record?.rightOwnerRequest, status, files: documents },
  };
}

function toChildren(profile: Profile): Children {
  const { childrenCurrentRequest: request, hasDependentChildren, orga, rightsOwners } = profile;
  const treated = rightsOwners?.children ?? [];
  const isAlreadyTreated = ({ status, rightOwnerRequest: declared }: RequestRecord) =>
    status === 'ACCEPTED' &&
    (request?.status === 'DONE' ||
      treated.some(
        (child) => declared && (child.id === declared.rightOwnerId || isSameChild(child, declared)),
      ));
  const acceptsChildren = orga?.extendedProfile?.rightsOwnerConf?.childActivated === true;
  return {
    isActivated: acceptsChildren && isFullyLoaded([request, rightsOwners, hasDependentChildren]),
    request: request && {
      ...request,
      records: readRecords(request).filter((record) => !isAlreadyTreated(record)),
    },
    treated,
  };
}

export function toOrganization(profile: Profile): OrganizationHandler {
  const { hasDependentChildren: answer, orga, partnerCurrentRequest, rightsOwners } = profile;
  const acceptsPartner = orga?.extendedProfile?.rightsOwnerConf?.partnerActivated === true;
  const children = toChildren(profile);
  return {
    orgaId: profile.orgaId,
    orgaName: orga?.name ?? '',
    childCount: getUnchangedChildren(children).length + (children.request?.records?.length ?? 0),
    children,
    partner: {
      isActivated: acceptsPartner && isFullyLoaded([partnerCurrentRequest, rightsOwners]),
      informations: toPartnerInformation(profile),
    },
    hasDependentChildren: answer && 'uuid' in answer ? answer : undefined,
  };
}
