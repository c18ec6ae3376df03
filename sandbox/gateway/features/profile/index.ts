import type { Context } from '../../context.ts';
import type { Commands, Feature } from '../../feature.ts';
import { organizationById, type Organization } from '../../organizations.ts';
import { inLanguage, type Language } from '../../texts.ts';
import {
  answer,
  answersOf,
  completionOf,
  decline,
  findField,
  review,
  type Answer,
  type Document,
} from './answers.ts';
import { fieldsOf, type Field } from './fields.ts';

const asksForProfile = (organization: Organization) => organization.modules.includes('gestion');

function serveField(field: Field, language: Language) {
  const textOf = (texts: Field['description']) => (texts ? inLanguage(texts, language) : null);
  return {
    id: field.id,
    name: textOf(field.name),
    type: `configurable:${field.type}`,
    description: textOf(field.description),
    needDocument: field.document !== undefined,
    needValidation: field.isReviewed ?? false,
    isVisible: !field.isHidden,
    documentName: textOf(field.document),
    listTypeDefinition: field.values ? { values: field.values } : null,
  };
}

const serveAnswer = (id: string, { value, status, files }: Answer) => ({
  __typename: 'PacAdditionalData',
  id: `answer-${id}`,
  value,
  status,
  schema: { id },
  files,
});

type Declared = { value: string; documents: Document[]; status?: string; comment?: string };

const serveRecord = (schemaId: string, { value, ...record }: Declared) => ({
  status: 'TO_CHECK',
  additionalRequest: { schemaId, value },
  ...record,
});

function requestOf({ ledger, person }: Context, organizationId: string) {
  const records = [...answersOf(ledger, person.id).pending].filter(([id]) =>
    findField(organizationId, id),
  );
  if (records.length === 0) return null;
  return {
    id: `request-${person.id}-${organizationId}`,
    type: 'ADDITIONAL_DATA',
    status: 'IN_PROGRESS',
    records: records.map(([id, record]) => serveRecord(id, record)),
  };
}

function serveProfile(organization: Organization, context: Context) {
  const { language, ledger, person } = context;
  const { known, reviews } = answersOf(ledger, person.id);
  const isAskedHere = ([id]: [string, unknown]) => findField(organization.id, id);
  return {
    orgaId: organization.id,
    userId: person.id,
    orga: organization,
    userEpCompletionRate: {
      __typename: 'PacUserEpCompletionRateResponse',
      completionRate: completionOf(ledger, person.id, organization.id),
    },
    additionalDatas: [...known].filter(isAskedHere).map(([id, one]) => serveAnswer(id, one)),
    adCurrentRequest: requestOf(context, organization.id),
    subjectValidations: [...reviews].filter(isAskedHere).map(([id, { comment, ...one }]) => ({
      id,
      user: person,
      orga: organization,
      record: serveRecord(id, { ...one, comment: comment && inLanguage(comment, language) }),
    })),
  };
}

const extendedProfiles = (_user: unknown, _args: unknown, context: Context) =>
  context.account.organizationIds
    .map(organizationById)
    .filter((one) => one !== undefined)
    .filter(asksForProfile)
    .map((organization) => serveProfile(organization, context));

const refusal = (code: string) => ({ __typename: 'GestionError', errorCodes: [code] });

type FieldName = { organizationId: string; schemaId: string };

const mutations = {
  pacUpdateAd: (
    _root: unknown,
    args: FieldName & {
      value: string;
      existingDocuments?: string[] | null;
      uploadDocuments?: string[] | null;
    },
    context: Context,
  ) => {
    const field = findField(args.organizationId, args.schemaId);
    if (!field || !args.value) return refusal('INVALID_ARGUMENT');
    const answers = answersOf(context.ledger, context.person.id);
    const kept = [
      ...(answers.pending.get(field.id)?.documents ?? []),
      ...(answers.known.get(field.id)?.files ?? []),
    ].filter(({ id }) => args.existingDocuments?.includes(id));
    const stored = (args.uploadDocuments ?? []).map((key) => {
      const file = context.readStored(key);
      return file && { id: key, name: decodeURIComponent(file.name) };
    });
    const documents = [...kept, ...stored].filter((one) => one !== undefined);
    if (stored.includes(undefined) || (field.document && documents.length === 0)) {
      return refusal('DOCUMENT_NOT_FOUND');
    }
    answer(answers, field, args.value, documents);
    return {
      __typename: 'PacUpdateAdResponse',
      request: field.isReviewed ? requestOf(context, field.organizationId) : null,
    };
  },

  pacRefuseFillingAd: (
    _root: unknown,
    { organizationId, schemaId }: FieldName,
    { ledger, person }: Context,
  ) => {
    const field = findField(organizationId, schemaId);
    if (!field) return refusal('INVALID_ARGUMENT');
    const answers = answersOf(ledger, person.id);
    decline(answers, field);
    const declined = answers.known.get(field.id);
    return declined && serveAnswer(field.id, declined);
  },
};

const commands: Commands = {
  /** The employer of `person` accepts the answer to the field `schema`, or refuses it with a `comment`. */
  'review-profile': (ledger, { person, schema, comment }) => {
    const reason = comment === undefined ? undefined : String(comment);
    review(answersOf(ledger, String(person)), String(schema), reason);
    return {};
  },
};

export const profile: Feature = {
  commands,
  resolvers: {
    AuthenticatedUser: { extendedProfiles },
    Organization: {
      extendedProfile: (organization: Organization) =>
        asksForProfile(organization) ? { orgaId: organization.id } : null,
    },
    PacExtendedProfile: {
      additionalDataSchemaSearch: (
        { orgaId }: { orgaId: string },
        _args: unknown,
        { language }: Context,
      ) => ({ schemas: fieldsOf(orgaId).map((field) => serveField(field, language)) }),
    },
    Mutation: mutations,
  },
};
