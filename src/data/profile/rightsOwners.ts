import type { ResultOf } from '@/graphql/graphql';

import type { GET_ALL_RIGHTS_OWNER } from './documents';

type User = NonNullable<ResultOf<typeof GET_ALL_RIGHTS_OWNER>['authenticatedUser']>;
type Profile = NonNullable<NonNullable<User['extendedProfiles']>[number]>;
type RightsOwners = NonNullable<Profile['rightsOwners']>;
type Request = NonNullable<Profile['childrenCurrentRequest']>;
type RequestRecord = NonNullable<Request['records']>[number];

/** A child whom the employer has accepted. */
export type TreatedChild = NonNullable<RightsOwners['children']>[number];

/** A partner or child as declared, until the employer has reviewed it. */
export type RightOwnerRequest = NonNullable<RequestRecord['rightOwnerRequest']>;

export type Children = {
  isActivated: boolean;
  request: Profile['childrenCurrentRequest'];
  treated: readonly TreatedChild[];
};

type AcceptedPartner = Omit<NonNullable<RightsOwners['partner']>, '__typename'>;

/** The partner whom the employer has accepted, with what has been declared since. */
export type PartnerInformation = Partial<AcceptedPartner> & {
  /** Of what has been declared. */
  status?: Request['status'];
  relationship?: AcceptedPartner['unionType'];
  request: Partial<RightOwnerRequest> & {
    status?: Request['status'];
    files?: RequestRecord['documents'];
  };
};

export type Partner = { isActivated: boolean; informations: PartnerInformation };

/** What one employer knows of the user's partner and children. */
export type OrganizationHandler = {
  orgaId: string;
  orgaName: string;
  childCount: number;
  children: Children;
  partner: Partner;
  /** The user's own answer to whether there are any; absent until there is one. */
  hasDependentChildren?: { uuid: string; hasDependentChildren: boolean | null };
};

/** The most children that one employer takes. */
export const MAX_CHILDREN_LENGTH = 10;

/** The accepted children about whom nothing new has been declared. */
export function getStrictlyTreated({ request, treated }: Children): TreatedChild[] {
  const changed = new Set(
    request?.records?.map((record) => record.rightOwnerRequest?.rightOwnerId),
  );
  return treated.filter(({ id }) => !changed.has(id));
}

function toPartnerInformation({
  partnerCurrentRequest: request,
  rightsOwners,
}: Profile): PartnerInformation {
  const { partner } = rightsOwners ?? {};
  const record = request?.records?.[0];
  return {
    ...partner,
    status: request?.status,
    relationship: partner?.unionType,
    request: { ...record?.rightOwnerRequest, status: request?.status, files: record?.documents },
  };
}

export function toOrganization(profile: Profile): OrganizationHandler {
  const { hasDependentChildren: answer, orga } = profile;
  const rights = orga?.extendedProfile?.rightsOwnerConf;
  const children: Children = {
    isActivated: rights?.childActivated ?? false,
    request: profile.childrenCurrentRequest,
    treated: profile.rightsOwners?.children ?? [],
  };
  return {
    orgaId: profile.orgaId,
    orgaName: orga?.name ?? '',
    childCount: getStrictlyTreated(children).length + (children.request?.records?.length ?? 0),
    children,
    partner: {
      isActivated: rights?.partnerActivated ?? false,
      informations: toPartnerInformation(profile),
    },
    hasDependentChildren: answer && 'uuid' in answer ? answer : undefined,
  };
}
