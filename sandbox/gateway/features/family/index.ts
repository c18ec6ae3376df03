import type { Context } from '../../context.ts';
import type { Commands, Feature } from '../../feature.ts';
import { toDay } from '../../time.ts';
import { childrenOf } from './children.ts';
import { declare, familyOf, reviewDeclaration, type Declaration } from './declarations.ts';

type Profile = { orgaId: string };

/** Whom users may declare, by employer; employers not listed allow nobody. */
const rights: Record<string, { childActivated?: boolean; partnerActivated?: boolean }> = {
  'org-brindille': { childActivated: true, partnerActivated: true },
  'org-paquebot': { childActivated: true },
  'org-phare': { partnerActivated: true },
};

const mostChildren = 10;

const refusal = (code: string) => ({ __typename: 'GestionError', errorCodes: [code] });

const serveDeclaration = ({ documents, status, comment, ...declared }: Declaration) => ({
  status,
  comment,
  documents,
  rightOwnerRequest: declared,
});

function requestOf({ ledger, person }: Context, organizationId: string, type: Declaration['type']) {
  const declarations = familyOf(ledger, person.id).declarations.filter(
    (one) => one.organizationId === organizationId && one.type === type,
  );
  if (declarations.length === 0) return null;
  return {
    id: `request-${person.id}-${organizationId}-${type}`,
    type: type === 'CHILD' ? 'RO_CHILDREN' : 'RO_PARTNER',
    status: declarations.some(({ status }) => status === 'TO_CHECK') ? 'IN_PROGRESS' : 'DONE',
    records: declarations.map(serveDeclaration),
  };
}

function serveAnswer({ ledger, person }: Context, organizationId: string) {
  const hasDependentChildren = familyOf(ledger, person.id).answers.get(organizationId);
  if (hasDependentChildren === undefined) return null;
  return { __typename: 'PacHasDependentChildren', uuid: organizationId, hasDependentChildren };
}

const knownChildren = ({ ledger, person }: Context, organizationId: string) =>
  childrenOf(ledger, person.id).filter((child) => child.organizationId === organizationId);

/** What an employer knows of the user's family. */
const profile = {
  rightsOwners: ({ orgaId }: Profile, _args: unknown, context: Context) => {
    const children = knownChildren(context, orgaId);
    const partner = familyOf(context.ledger, context.person.id).partners.get(orgaId);
    return {
      partner: partner ?? null,
      children,
      hasFilledChildren: children.length > 0,
      hasFilledPartner: partner !== undefined,
    };
  },
  partnerCurrentRequest: ({ orgaId }: Profile, _args: unknown, context: Context) =>
    requestOf(context, orgaId, 'PARTNER'),
  childrenCurrentRequest: ({ orgaId }: Profile, _args: unknown, context: Context) =>
    requestOf(context, orgaId, 'CHILD'),
  hasDependentChildren: ({ orgaId }: Profile, _args: unknown, context: Context) =>
    serveAnswer(context, orgaId),
};

type DeclarationInput = Pick<
  Declaration,
  'type' | 'relationship' | 'firstname' | 'lastname' | 'unionDate' | 'rightOwnerId'
> & {
  birthDate?: string;
  existingDocuments?: string[] | null;
  uploadDocuments?: string[] | null;
};

/** Kept and newly uploaded documents; undefined if any of them is unknown. */
function findDocuments(context: Context, organizationId: string, input: DeclarationInput) {
  const { partners, declarations } = familyOf(context.ledger, context.person.id);
  const known = [
    ...(partners.get(organizationId)?.files ?? []),
    ...knownChildren(context, organizationId).flatMap(({ files }) => files),
    ...declarations.flatMap(({ documents }) => documents),
  ];
  const documents = [
    ...(input.existingDocuments ?? []).map((id) => known.find((one) => one.id === id)),
    ...(input.uploadDocuments ?? []).map((key) => {
      const file = context.readStored(key);
      return file && { id: key, name: decodeURIComponent(file.name) };
    }),
  ].filter((one) => one !== undefined);
  const asked = [...(input.existingDocuments ?? []), ...(input.uploadDocuments ?? [])];
  return documents.length === asked.length ? documents : undefined;
}

function isComplete({ ledger }: Context, input: DeclarationInput): boolean {
  if (input.relationship === 'SINGLE') return true;
  const day = input.type === 'CHILD' ? input.birthDate : input.unionDate;
  return Boolean(input.firstname && input.lastname && day && day <= toDay(ledger.now()));
}

function hasPlace(context: Context, organizationId: string, input: DeclarationInput): boolean {
  if (input.type === 'PARTNER' || input.rightOwnerId) return true;
  const declared = familyOf(context.ledger, context.person.id).declarations.filter(
    (one) =>
      one.organizationId === organizationId &&
      one.type === 'CHILD' &&
      one.status === 'TO_CHECK' &&
      !one.rightOwnerId,
  );
  return knownChildren(context, organizationId).length + declared.length < mostChildren;
}

const mutations = {
  pacUpdateRightsOwner: (
    _root: unknown,
    { organizationId, data }: { organizationId: string; data: DeclarationInput },
    context: Context,
  ) => {
    const { childActivated, partnerActivated } = rights[organizationId] ?? {};
    const isAllowed = data.type === 'CHILD' ? childActivated : partnerActivated;
    if (!isAllowed || !isComplete(context, data)) return refusal('INVALID_ARGUMENT');
    if (!hasPlace(context, organizationId, data)) return refusal('TOO_MANY_CHILDREN');
    const documents = findDocuments(context, organizationId, data);
    if (!documents || (documents.length === 0 && data.relationship !== 'SINGLE')) {
      return refusal('DOCUMENT_NOT_FOUND');
    }
    const { type, relationship, firstname, lastname, unionDate, birthDate: birthdate } = data;
    declare(familyOf(context.ledger, context.person.id), {
      organizationId,
      type,
      relationship,
      firstname,
      lastname,
      unionDate,
      birthdate,
      documents,
      rightOwnerId: data.rightOwnerId || undefined,
    });
    return { __typename: 'PacEpRequest', ...requestOf(context, organizationId, type) };
  },

  pacCreateHasDependentChildren: (
    _root: unknown,
    { data }: { data: { orgaUuid: string; hasDependentChildren: boolean } },
    context: Context,
  ) => {
    const { answers } = familyOf(context.ledger, context.person.id);
    if (answers.has(data.orgaUuid)) return refusal('ALREADY_EXISTS');
    answers.set(data.orgaUuid, data.hasDependentChildren);
    return serveAnswer(context, data.orgaUuid);
  },

  pacUpdateHasDependentChildren: (
    _root: unknown,
    { data }: { data: { uuid: string; hasDependentChildren: boolean } },
    context: Context,
  ) => {
    const { answers } = familyOf(context.ledger, context.person.id);
    if (!answers.has(data.uuid)) return refusal('NOT_FOUND');
    answers.set(data.uuid, data.hasDependentChildren);
    return serveAnswer(context, data.uuid);
  },
};

const commands: Commands = {
  /** Whom `person` has declared and no employer has accepted yet. */
  declarations: (ledger, { person }) =>
    familyOf(ledger, String(person)).declarations.filter(({ status }) => status !== 'ACCEPTED'),

  /** The employer of `person` accepts the `declaration` with that id, or refuses it with a `comment`. */
  'review-family': (ledger, { person, declaration, comment }) => {
    reviewDeclaration(ledger, String(person), {
      id: String(declaration),
      comment: comment === undefined ? undefined : String(comment),
    });
    return {};
  },
};

export const family: Feature = {
  commands,
  resolvers: {
    PacUserExtendedProfileBenef: profile,
    PacExtendedProfile: {
      rightsOwnerConf: ({ orgaId }: Profile) => ({
        orgaId,
        childActivated: false,
        partnerActivated: false,
        ...rights[orgaId],
      }),
    },
    Mutation: mutations,
  },
};
