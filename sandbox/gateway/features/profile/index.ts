import type { Context } from '../../context.ts';
import type { Commands, Feature } from '../../feature.ts';
import { organizationById, type Organization } from '../../organizations.ts';
import { inLanguage, type Language } from '../../texts.ts';
import {
  answersOf,
  completionOf,
  declineToAnswer,
  findField,
  reviewAnswer,
  saveAnswer,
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

type ReviewRecord = { value: string; documents: Document[]; status?: string; comment?: string };

const serveRecord = (schemaId: string, { value, ...record }: ReviewRecord) => ({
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
  const { current, reviews } = answersOf(ledger, person.id);
  const isOfOrganization = ([id]: [string, unknown]) => findField(organization.id, id);
  return {
    orgaId: organization.id,
    userId: person.id,
    orga: organization,
    userEpCompletionRate: {
      __typename: 'PacUserEpCompletionRateResponse',
      completionRate: completionOf(ledger, person.id, organization.id),
    },
    additionalDatas: [...current]
      .filter(isOfOrganization)
      .map(([id, answer]) => serveAnswer(id, answer)),
    adCurrentRequest: requestOf(context, organization.id),
    subjectValidations: [...reviews]
      .filter(isOfOrganization)
      .map(([id, { comment, ...review }]) => ({
        id,
        user: person,
        orga: organization,
        record: serveRecord(id, { ...review, comment: comment && inLanguage(comment, language) }),
      })),
  };
}

const extendedProfiles = (_user: unknown, _args: unknown, context: Context) =>
  context.account.organizationIds
    .map(organizationById)
    .filter((organization) => organization !== undefined)
    .filter(asksForProfile)
    .map((organization) => serveProfile(organization, context));

const refusal = (code: string) => ({ __typename: 'GestionError', errorCodes: [code] });

type FieldArgs = { organizationId: string; schemaId: string };

const mutations = {
  pacUpdateAd: (
    _root: unknown,
    args: FieldArgs & {
      value: string;
      existingDocuments?: string[] | null;
      uploadDocuments?: string[] | null;
    },
    context: Context,
  ) => {
    const field = findField(args.organizationId, args.schemaId);
    if (!field || !args.value) return refusal('INVALID_ARGUMENT');
    const answers = answersOf(context.ledger, context.person.id);
    const keptDocuments = [
      ...(answers.pending.get(field.id)?.documents ?? []),
      ...(answers.current.get(field.id)?.files ?? []),
    ].filter(({ id }) => args.existingDocuments?.includes(id));
    const uploads = (args.uploadDocuments ?? []).map((key) => {
      const file = context.readUpload(key);
      return file && { id: key, name: decodeURIComponent(file.name) };
    });
    const documents = [...keptDocuments, ...uploads].filter((document) => document !== undefined);
    if (uploads.includes(undefined) || (field.document && documents.length === 0)) {
      return refusal('DOCUMENT_NOT_FOUND');
    }
    saveAnswer(answers, field, args.value, documents);
    return {
      __typename: 'PacUpdateAdResponse',
      request: field.isReviewed ? requestOf(context, field.organizationId) : null,
    };
  },

  pacRefuseFillingAd: (
    _root: unknown,
    { organizationId, schemaId }: FieldArgs,
    { ledger, person }: Context,
  ) => {
    const field = findField(organizationId, schemaId);
    if (!field) return refusal('INVALID_ARGUMENT');
    const answers = answersOf(ledger, person.id);
    declineToAnswer(answers, field);
    const declined = answers.current.get(field.id);
    return declined && serveAnswer(field.id, declined);
  },
};

const commands: Commands = {
  /** The employer of `person` accepts the answer to the field `schema`, or refuses it with a `comment`. */
  'review-profile': (ledger, { person, schema, comment }) => {
    const reason = comment === undefined ? undefined : String(comment);
    reviewAnswer(answersOf(ledger, String(person)), String(schema), reason);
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
