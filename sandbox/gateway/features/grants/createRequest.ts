import { randomUUID } from 'node:crypto';

import type { Context } from '../../context.ts';
import type { Perk, Segment } from './perks/index.ts';
import { isLive, requestsOf, type GrantDocument, type Request } from './requests.ts';
import {
  childrenFor,
  findPerk,
  isTicketGrant,
  remainingStock,
  segmentsFor,
  utilisationOf,
} from './situations.ts';

type Counts = Record<`denomination${10 | 20 | 25 | 50}`, number>;

export type RequestInput = {
  orgaUuid: string;
  perkUuid: string;
  roUuid?: string;
  type: string;
  comment?: string;
  amount?: number | null;
  quantity?: number;
  attachments?: string[];
  ancvPaperDistribution?: Counts;
  ancvConnectData?: { email: string; phone: string };
  ancvPaperDomicileAddress?: { address: string; city: string; postalCode: string; country: string };
};

const sumOf = (counts: Counts) =>
  [10, 20, 25, 50].reduce(
    (sum, value) => sum + value * (counts[`denomination${value as 10}`] ?? 0),
    0,
  );

const round = (euros: number) => Math.round(euros * 100) / 100;

/** The grant's terms for this household or child; undefined if they are not eligible. */
function findSegment(context: Context, perk: Perk, { orgaUuid, roUuid }: RequestInput) {
  const { account, ledger } = context;
  if (perk.target !== 'CHILD')
    return roUuid ? undefined : segmentsFor(ledger, account, perk, orgaUuid)[0];
  const children = childrenFor(ledger, account, perk, orgaUuid);
  return children.find(({ child }) => child.id === roUuid)?.segments[0];
}

function getMaxEuros({ endowment, payment, reimbursement }: Segment, { type }: Perk) {
  return (type === 'ANCV' ? payment?.amount : (endowment ?? reimbursement?.maxAmount)) ?? Infinity;
}

function readUploads(
  { readUpload }: Context,
  keys: readonly string[],
  id: string,
): GrantDocument[] {
  return [...new Set(keys)].flatMap((storageKey, index) => {
    const file = readUpload(storageKey);
    const name = decodeURIComponent(file?.name ?? '');
    return file ? [{ id: `${id}-${index + 1}`, name, content: { storageKey } }] : [];
  });
}

function findVoucherError(perk: Perk, input: RequestInput): string | undefined {
  if (perk.type !== 'ANCV') return undefined;
  if (perk.ancvType !== 'PAPER') return input.ancvConnectData ? undefined : 'CONTACT_MISSING';
  const { amount, ancvPaperDistribution: counts } = input;
  if (!counts || sumOf(counts) !== amount) return 'DISTRIBUTION_WRONG';
  const isSentHome = perk.ancvDeliveryPoint === 'ANCV_DELIVERY_POINT_DOMICILE';
  return isSentHome && !input.ancvPaperDomicileAddress ? 'ADDRESS_MISSING' : undefined;
}

type Remaining = { tickets: number; euros: number; isFirst: boolean };

function getRemaining(
  context: Context,
  perk: Perk,
  segment: Segment,
  input: RequestInput,
): Remaining {
  const { account, ledger } = context;
  const owner = input.roUuid ?? account.personId;
  const { consumed, remaining, requests } = utilisationOf(ledger, account, perk, input.orgaUuid);
  const valueOf = (amounts: { key: string; value: number }[]) =>
    amounts.find(({ key }) => key === owner)?.value ?? 0;
  return {
    tickets: Math.min(valueOf(remaining), remainingStock(ledger, perk) ?? Infinity),
    euros: getMaxEuros(segment, perk) - valueOf(consumed),
    isFirst: !requests.some((request) => isLive(request) && request.childId === input.roUuid),
  };
}

function findError(perk: Perk, segment: Segment, remaining: Remaining, input: RequestInput) {
  const { amount, quantity = 0, type } = input;
  if (type !== perk.type) return 'TYPE_WRONG';
  if (!perk.multiUsage && !remaining.isFirst) return 'ALREADY_USED';
  if (isTicketGrant(perk)) {
    return quantity > 0 && quantity <= remaining.tickets ? undefined : 'QUANTITY_WRONG';
  }
  const maxEuros = segment.reimbursement ? Infinity : remaining.euros;
  if (type !== 'OTHER' && !(amount && amount > 0 && amount <= maxEuros)) return 'AMOUNT_WRONG';
  return findVoucherError(perk, input);
}

/** The user's share, in euros. */
function getUserShare(
  { needOnlinePayment, type }: Perk,
  { payment }: Segment,
  input: RequestInput,
) {
  if (!payment || !needOnlinePayment) return 0;
  const price = type === 'ANCV' ? (input.amount ?? 0) : payment.amount * (input.quantity ?? 0);
  return round(price * (1 - payment.supportedPercentage / 100));
}

/** Creates a request, or returns the error code of its refusal. */
export function createRequest(context: Context, input: RequestInput): Request | string {
  const { ledger, person } = context;
  const perk = findPerk(ledger, input.orgaUuid, input.perkUuid);
  const segment = perk && findSegment(context, perk, input);
  if (!perk || !segment) return 'NOT_ELIGIBLE';
  const remaining = getRemaining(context, perk, segment, input);
  const error = findError(perk, segment, remaining, input);
  if (error) return error;

  const id = randomUUID();
  const keys = input.attachments ?? [];
  const documents = readUploads(context, keys, id);
  if (documents.length !== keys.length) return 'DOCUMENT_MISSING';
  if (segment.attachment && documents.length === 0) return 'DOCUMENT_MISSING';

  const euros = getUserShare(perk, segment, input);
  const { reimbursement } = segment;
  const request: Request = {
    id,
    perkId: perk.id,
    organizationId: input.orgaUuid,
    childId: input.roUuid,
    status: perk.needValidation || euros ? 'NEW' : 'VALIDATED',
    createdAt: ledger.now(),
    changedAt: [ledger.now()],
    quantity: input.quantity,
    euros: input.amount ?? undefined,
    refundEuros:
      reimbursement &&
      round(Math.min(remaining.euros, (input.amount ?? 0) * (reimbursement.percentage || 1))),
    comment: input.comment || undefined,
    documents,
    delivery: input.ancvPaperDomicileAddress ?? input.ancvConnectData,
    order: euros ? { id: randomUUID(), euros, status: 'PENDING' } : undefined,
  };
  requestsOf(ledger, person.id).unshift(request);
  return request;
}
