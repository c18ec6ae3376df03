/*
 * Serves the family that each employer knows and lets users declare changes to it. A declaration
 * passes checks on permission, completeness, number of children and documents, and is stored only
 * after all of them, so a refusal leaves no trace. It then shows up in the current request until
 * the `review-family` command settles it, which is how it reaches the accepted partner or
 * children. Whether there are dependent children is a separate answer per employer and needs no
 * review.
 */
import type { Context } from '../../context.ts';
import type { Commands, Feature } from '../../feature.ts';
import { toIsoDate } from '../../time.ts';
import { childrenOf } from './children.ts';
import { declare, familyOf, reviewDeclaration, type Declaration } from './declarations.ts';

/**
 * The parent object only names the employer. The resolvers find the person in the context.
 */
type Profile = { orgaId: string };

/** Whom users may declare, by employer. Employers that are not listed accept no declarations. */
const permissions: Record<string, { childActivated?: boolean; partnerActivated?: boolean }> = {
  'org-brindille': { childActivated: true, partnerActivated: true },
  'org-paquebot': { childActivated: true },
  'org-phare': { partnerActivated: true },
};

/**
 * Per employer, counting accepted children and new ones that await review.
 */
const maxChildren = 10;

/**
 * Refusals are returned as data, not thrown, so clients tell them apart by `__typename`.
 */
const refusal = (code: string) => ({ __typename: 'GestionError', errorCodes: [code] });

/**
 * Splits off the outcome of the review. What remains, including the id, is what the user declared.
 */
const serveDeclaration = ({ documents, status, comment, ...declared }: Declaration) => ({
  status,
  comment,
  documents,
  rightOwnerRequest: declared,
});

function requestOf({ ledger, person }: Context, organizationId: string, type: Declaration['type']) {
  const declarations = familyOf(ledger, person.id).declarations.filter(
    (declaration) => declaration.organizationId === organizationId && declaration.type === type,
  );
  if (declarations.length === 0) return null;
  // One waiting declaration keeps the whole request in progress: a refused and a waiting one give
  // `IN_PROGRESS`, a refused one alone gives `DONE`. The id is built from person, employer and
  // type, so it stays the same between calls.
  return {
    id: `request-${person.id}-${organizationId}-${type}`,
    type: type === 'CHILD' ? 'RO_CHILDREN' : 'RO_PARTNER',
    status: declarations.some(({ status }) => status === 'TO_CHECK') ? 'IN_PROGRESS' : 'DONE',
    records: declarations.map(serveDeclaration),
  };
}

function serveDependentChildren({ ledger, person }: Context, organizationId: string) {
  const hasDependentChildren = familyOf(ledger, person.id).hasDependentChildren.get(organizationId);
  // Compared with undefined because false is a real answer and must be served. Null means that the
  // user has not answered yet.
  if (hasDependentChildren === undefined) return null;
  // The employer's id doubles as the `uuid`, which is the key that the update mutation looks up.
  return { __typename: 'PacHasDependentChildren', uuid: organizationId, hasDependentChildren };
}

const acceptedChildren = ({ ledger, person }: Context, organizationId: string) =>
  childrenOf(ledger, person.id).filter((child) => child.organizationId === organizationId);

/** What an employer knows of the user's family. */
const profile = {
  rightsOwners: ({ orgaId }: Profile, _args: unknown, context: Context) => {
    const children = acceptedChildren(context, orgaId);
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
    serveDependentChildren(context, orgaId),
};

/**
 * The input spells `birthDate`, whereas a declaration has `birthdate`, so the field is renamed
 * before storing.
 */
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
  // Kept documents are looked up only among the user's own: those of the accepted partner and
  // children, and those attached to declarations.
  const existing = [
    ...(partners.get(organizationId)?.files ?? []),
    ...acceptedChildren(context, organizationId).flatMap(({ files }) => files),
    ...declarations.flatMap(({ documents }) => documents),
  ];
  const documents = [
    ...(input.existingDocuments ?? []).map((id) => existing.find((document) => document.id === id)),
    ...(input.uploadDocuments ?? []).map((key) => {
      const file = context.readUpload(key);
      // The upload key becomes the document's id, so a later declaration can list it under
      // `existingDocuments`.
      return file && { id: key, name: decodeURIComponent(file.name) };
    }),
  ].filter((document) => document !== undefined);
  // Unknown entries were filtered out above, so a shorter result reveals them: three requested and
  // two found gives undefined. Requesting nothing gives an empty array, which the caller judges
  // separately.
  const requestedKeys = [...(input.existingDocuments ?? []), ...(input.uploadDocuments ?? [])];
  return documents.length === requestedKeys.length ? documents : undefined;
}

function isComplete({ ledger }: Context, input: DeclarationInput): boolean {
  // Being single needs no partner, so neither names nor a date are required.
  if (input.relationship === 'SINGLE') return true;
  const day = input.type === 'CHILD' ? input.birthDate : input.unionDate;
  // ISO dates sort correctly as text, so a plain comparison works. Today is accepted and a later
  // day is not.
  return Boolean(input.firstname && input.lastname && day && day <= toIsoDate(ledger.now()));
}

function isWithinChildLimit(
  context: Context,
  organizationId: string,
  input: DeclarationInput,
): boolean {
  // Neither a partner nor a change to an accepted child adds to the number of children.
  if (input.type === 'PARTNER' || input.rightOwnerId) return true;
  // Refused declarations do not use up a place, and neither do changes to accepted children, who
  // are counted already.
  const pendingChildren = familyOf(context.ledger, context.person.id).declarations.filter(
    (declaration) =>
      declaration.organizationId === organizationId &&
      declaration.type === 'CHILD' &&
      declaration.status === 'TO_CHECK' &&
      !declaration.rightOwnerId,
  );
  // Strictly less, because the child being declared is not counted yet. Eight accepted and one
  // waiting leave room for a tenth, but eight and two do not.
  return acceptedChildren(context, organizationId).length + pendingChildren.length < maxChildren;
}

const mutations = {
  pacUpdateRightsOwner: (
    _root: unknown,
    { organizationId, data }: { organizationId: string; data: DeclarationInput },
    context: Context,
  ) => {
    // An employer that is not listed yields two undefined flags, which the check below treats as
    // not allowed.
    const { childActivated, partnerActivated } = permissions[organizationId] ?? {};
    const isAllowed = data.type === 'CHILD' ? childActivated : partnerActivated;
    if (!isAllowed || !isComplete(context, data)) return refusal('INVALID_ARGUMENT');
    if (!isWithinChildLimit(context, organizationId, data)) return refusal('TOO_MANY_CHILDREN');
    const documents = findDocuments(context, organizationId, data);
    // Declaring oneself single is the one case that needs no document. An unknown document is
    // refused in every case.
    if (!documents || (documents.length === 0 && data.relationship !== 'SINGLE')) {
      return refusal('DOCUMENT_NOT_FOUND');
    }
    const { type, relationship, firstname, lastname, unionDate, birthDate: birthdate } = data;
    // An empty or null `rightOwnerId` is stored as undefined, so it means a new child here just as
    // it does in the limit check.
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
    // The declaration was just added, so `requestOf` finds at least one and does not return null.
    return { __typename: 'PacEpRequest', ...requestOf(context, organizationId, type) };
  },

  pacCreateHasDependentChildren: (
    _root: unknown,
    { data }: { data: { orgaUuid: string; hasDependentChildren: boolean } },
    context: Context,
  ) => {
    const { hasDependentChildren } = familyOf(context.ledger, context.person.id);
    // Tests for the key, not the value, so an earlier answer of false also counts as existing.
    // Changing it is left to the update mutation.
    if (hasDependentChildren.has(data.orgaUuid)) return refusal('ALREADY_EXISTS');
    hasDependentChildren.set(data.orgaUuid, data.hasDependentChildren);
    return serveDependentChildren(context, data.orgaUuid);
  },

  pacUpdateHasDependentChildren: (
    _root: unknown,
    { data }: { data: { uuid: string; hasDependentChildren: boolean } },
    context: Context,
  ) => {
    const { hasDependentChildren } = familyOf(context.ledger, context.person.id);
    // The counterpart of the check above: only an answer that was given before can be changed.
    if (!hasDependentChildren.has(data.uuid)) return refusal('NOT_FOUND');
    hasDependentChildren.set(data.uuid, data.hasDependentChildren);
    return serveDependentChildren(context, data.uuid);
  },
};

const commands: Commands = {
  /** The declarations of `person` that no employer has accepted yet. */
  declarations: (ledger, { person }) =>
    familyOf(ledger, String(person)).declarations.filter(({ status }) => status !== 'ACCEPTED'),

  /** The employer of `person` accepts the `declaration` with that id, or refuses it with a `comment`. */
  'review-family': (ledger, { person, declaration, comment }) => {
    // A missing comment must stay undefined. Passed through `String`, it would become the text
    // "undefined" and refuse the declaration.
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
      // The defaults come first so that the employer's own entry overrides them. `org-paquebot`
      // gets true for children and keeps false for partners, and an unlisted employer shows false
      // for both.
      rightsOwnerConf: ({ orgaId }: Profile) => ({
        orgaId,
        childActivated: false,
        partnerActivated: false,
        ...permissions[orgaId],
      }),
    },
    Mutation: mutations,
  },
};
