import { gatewayError, type Context } from '../../context.ts';
import { accountOf, type Commands, type Feature } from '../../feature.ts';
import { organizationById, type Organization } from '../../organizations.ts';
import { inLanguage, type Texts } from '../../texts.ts';
import { toIsoTime } from '../../time.ts';
import { createRequest, type RequestInput } from './createRequest.ts';
import { serveDocument } from './documents.ts';
import { findRequestByOrder } from './paymentPage.ts';
import { perksOf, type Perk, type Segment } from './perks/index.ts';
import { requestsOf, setStatus, type Request } from './requests.ts';
import {
  childrenFor,
  findPerk,
  remainingStock,
  segmentId,
  segmentsFor,
  utilisationOf,
} from './situations.ts';

function serveSegment(perk: Perk, segment: Segment, { language }: Context) {
  const { attachment, endowment, name, payment, reimbursement } = segment;
  return {
    uuid: segmentId(perk, segment),
    name: inLanguage(name, language),
    adCriteria: { values: [] },
    childrenCriteria: { values: segment.ages?.map(String) ?? [] },
    needAttachment: attachment !== undefined,
    attachmentName: attachment && inLanguage(attachment, language),
    paymentRule: payment,
    benefitRules: {
      endowmentRule: endowment === undefined ? null : { amount: endowment },
      reimbursementRule: reimbursement && { type: 'PERCENTAGE', minAmount: 0, ...reimbursement },
    },
  };
}

const commentOf = (value: string | undefined) => (value === undefined ? null : { value });

function serveRequest(request: Request, context: Context): object {
  const { language, ledger, person } = context;
  const perk = findPerk(ledger, request.organizationId, request.perkId);
  const [segment] = perk?.segments ?? [];
  return {
    __typename: 'PacPerkUtilisation',
    uuid: request.id,
    userId: person.id,
    roUuid: request.childId,
    perk: () => perk && servePerk(perk, request.organizationId, context),
    segment: perk && segment && serveSegment(perk, segment, context),
    status: request.status,
    statusUpdate: request.changedAt.map((timestamp) => ({ timestamp })),
    quantity: request.quantity,
    requestAmount: request.euros,
    paidAmount: request.paidEuros,
    refundAmount: request.refundEuros,
    createTimestamp: request.createdAt,
    benefComment: commentOf(request.comment),
    rejectedComment: commentOf(request.refusal && inLanguage(request.refusal, language)),
    documents: request.documents.map(({ id, name }) => ({
      id,
      name,
      orgaId: request.organizationId,
      userId: person.id,
    })),
    voucherUuid: request.receipt?.id,
    voucherAvUuid: request.refund?.id,
    paymentUrl:
      request.order?.status === 'PENDING'
        ? `${context.paymentSite}/share/${request.order.id}`
        : null,
  };
}

function servePerk(perk: Perk, organizationId: string, context: Context) {
  const { account, language, ledger } = context;
  const { consumed, remaining, requests } = utilisationOf(ledger, account, perk, organizationId);
  const translate = (texts: Texts | undefined) => texts && inLanguage(texts, language);
  return {
    ...perk,
    name: translate(perk.name),
    description: translate(perk.description),
    startDate: toIsoTime(perk.startsAt),
    endDate: toIsoTime(perk.endsAt),
    orgaUuid: organizationId,
    target: perk.target ?? 'HOME',
    segments: perk.segments.map((segment) => serveSegment(perk, segment, context)),
    utilisation: {
      utilisations: requests.map((request) => serveRequest(request, context)),
      remainingAmount: remaining,
      estimatedAmountConsumed: consumed,
    },
    stockLimit: perk.stock,
    remainingStock: remainingStock(ledger, perk),
  };
}

function serveSituation(perk: Perk, organizationId: string, context: Context) {
  const { account, ledger } = context;
  const serve = (segment: Segment) => serveSegment(perk, segment, context);
  const isForChildren = perk.target === 'CHILD';
  return {
    perk: servePerk(perk, organizationId, context),
    perHome: isForChildren
      ? null
      : { eligibleSegments: segmentsFor(ledger, account, perk, organizationId).map(serve) },
    perChild: isForChildren
      ? {
          children: childrenFor(ledger, account, perk, organizationId).map(
            ({ child, segments }) => ({
              rightsOwner: child,
              eligibleSegments: segments.map(serve),
            }),
          ),
        }
      : null,
  };
}

const organization = {
  situations: (
    { id }: Organization,
    { searchParams }: { searchParams: { pageSize: number } },
    context: Context,
  ) => ({
    situations: perksOf(context.ledger, id)
      .slice(0, searchParams.pageSize)
      .map((perk) => serveSituation(perk, id, context)),
  }),

  situation: ({ id }: Organization, { perkId }: { perkId: string }, context: Context) => {
    const perk = findPerk(context.ledger, id, perkId);
    return perk ? serveSituation(perk, id, context) : null;
  },

  order: ({ id }: Organization, { orderUuid }: { orderUuid: string }, context: Context) => {
    const { ledger, person } = context;
    const request = findRequestByOrder(ledger, orderUuid);
    if (
      !request ||
      request.organizationId !== id ||
      !requestsOf(ledger, person.id).includes(request)
    )
      return null;
    const { childId, order, perkId } = request;
    return { ...order, orgaUuid: id, perkUuid: perkId, userUuid: person.id, roUuid: childId };
  },
};

const user = {
  memberOf: (_user: unknown, _args: unknown, { account }: Context) =>
    account.organizationIds.map(organizationById),

  hasBankDetails: (_user: unknown, _args: unknown, { account }: Context) =>
    account.bankDetails !== null,

  perkUtilisations: (
    _user: unknown,
    { searchParams }: { searchParams?: { status?: string; pageSize: number } },
    context: Context,
  ) => ({
    utilisations: requestsOf(context.ledger, context.person.id)
      .filter(({ status }) => !searchParams?.status || searchParams.status === status)
      .slice(0, searchParams?.pageSize)
      .map((request) => serveRequest(request, context)),
  }),
};

type FileOf = { orgaUuid: string; userUuid: string; docUuid: string };

function downloadFile(_root: unknown, { docUuid, orgaUuid, userUuid }: FileOf, context: Context) {
  const { ledger, person } = context;
  if (userUuid !== person.id)
    throw gatewayError('PERMISSION_DENIED', 'This document belongs to someone else.');
  for (const request of requestsOf(ledger, person.id)) {
    const { documents, perkId, organizationId, receipt, refund } = request;
    const document = [...documents, receipt, refund].find((candidate) => candidate?.id === docUuid);
    if (document && organizationId === orgaUuid) {
      return serveDocument(document, request, findPerk(ledger, organizationId, perkId), context);
    }
  }
  throw gatewayError('NOT_FOUND', 'There is no such document.');
}

const queries = {
  /** Null for employers other than the user's own. */
  organization: (_root: unknown, { id }: { id: string }, { account }: Context) =>
    account.organizationIds.includes(id) ? organizationById(id) : null,
  downloadFile,
  downloadVoucherFile: downloadFile,
};

const cancellable = ['NEW', 'PENDING_REFUND'];

function create(_root: unknown, { data }: { data: RequestInput }, context: Context) {
  const request = createRequest(context, data);
  return typeof request === 'string'
    ? { __typename: 'GestionError', errorCodes: [request] }
    : serveRequest(request, context);
}

const mutations = {
  pacUpdateBankDetails: (
    _root: unknown,
    { data }: { data: NonNullable<Context['account']['bankDetails']> },
    { account, person }: Context,
  ) => {
    account.bankDetails = { ...data };
    return { __typename: 'PacBankDetails', userId: person.id, ...data };
  },

  pacPerkUtilisationSelf: create,
  pacPerkUtilisationForRo: create,

  pacPerkUtilisationUpdateStatus: (
    _root: unknown,
    { data }: { data: { newStatus: string; uuid: string; userUuid: string } },
    context: Context,
  ) => {
    const { ledger, person } = context;
    const request = requestsOf(ledger, person.id).find(({ id }) => id === data.uuid);
    const isAllowed = data.newStatus === 'CANCELED' && data.userUuid === person.id;
    if (!request || !isAllowed || !cancellable.includes(request.status)) {
      return { __typename: 'GestionError', errorCodes: ['STATUS_NOT_ALLOWED'] };
    }
    setStatus(ledger, request, data.newStatus);
    return serveRequest(request, context);
  },
};

const commands: Commands = {
  /** The `person`'s requests, newest first. */
  'grant-requests': (ledger, body) => requestsOf(ledger, accountOf(ledger, body).personId),

  /** Sets the `status` of a `person`'s `request`, with a `reason` if it is refused. */
  'decide-grant-request': (ledger, body) => {
    const requests = requestsOf(ledger, accountOf(ledger, body).personId);
    const request = requests.find(({ id }) => id === body.request);
    if (!request) throw new TypeError(`There is no request ${String(body.request)}.`);
    setStatus(ledger, request, String(body.status));
    const reason = String(body.reason ?? '');
    if (reason) request.refusal = [reason, reason, reason];
  },
};

export const grants: Feature = {
  commands,
  resolvers: {
    Query: queries,
    Mutation: mutations,
    AuthenticatedUser: user,
    Organization: organization,
  },
};
