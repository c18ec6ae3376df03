import type {
  DetailedSituation,
  PastRequest,
  Segment,
  SubventionRequestHandlerInfos,
} from '@/data/grants';
import type { PacPerkType } from '@/graphql/schema';
import { createI18n } from '@/i18n';

import { describeRecap } from './recap';
import { getPaymentTitle, hasPayment, isCancellable, isUnpaid } from './requestPage';
import { getFirstStep, getInitialRequest } from './requestStart';
import { getMyRequestDescriptionCard, getMyRequestStatus } from './requestStatus';
import { getResultTexts } from './resultTexts';

const i18n = createI18n('en');

test.each<[type: PacPerkType, infos: SubventionRequestHandlerInfos, step: string]>([
  ['GIFT_ENDOWMENT', {}, 'MySubventionRequestAmount'],
  ['TRAVEL_ENDOWMENT', {}, 'MySubventionRequestAmount'],
  ['REIMBURSEMENT', {}, 'MySubventionRequestReimbursementAmount'],
  ['EVENT', {}, 'MySubventionRequestTicketing'],
  ['ANCV', { ancvType: 'PAPER' }, 'MySubventionAncvRequestPaper'],
  ['ANCV', { ancvType: 'BOTH' }, 'MySubventionAncvRequestConnect'],
  ['OTHER', { needAttachment: true }, 'MySubventionRequestAttachment'],
  ['OTHER', {}, 'MySubventionRequestComment'],
])('%s request with %j starts at %s', (type, infos, step) => {
  expect(getFirstStep({ type, ...infos })).toBe(step);
});

const segment = (uuid: string, maxAmount: number, percentage: number) => ({
  uuid,
  needAttachment: true,
  attachmentName: 'Invoice',
  paymentRule: null,
  benefitRules: {
    endowmentRule: null,
    reimbursementRule: { minAmount: 0, type: 'PERCENTAGE' as const, maxAmount, percentage },
  },
});

test('starts a child’s request with what is left for that child', () => {
  const child = (id: string, ...eligibleSegments: ReturnType<typeof segment>[]) => ({
    rightsOwner: { id, firstname: id, lastname: null },
    eligibleSegments,
  });
  const perk: Partial<DetailedSituation['perk']> = {
    id: 'camp',
    type: 'REIMBURSEMENT',
    target: 'CHILD',
    utilisation: {
      estimatedAmountConsumed: [
        { key: 'ben', value: 20 },
        { key: 'ida', value: 50 },
      ],
      remainingAmount: [],
      utilisations: [],
    },
  };
  const situation = {
    perk,
    perHome: null,
    perChild: {
      children: [
        child('zoe'),
        child('ben', segment('s', 9, 1)),
        child('ida', segment('l', 150, 0.8)),
      ],
    },
  } as DetailedSituation;
  expect(getInitialRequest(situation, 'bakery', 'ida')).toMatchObject({
    amount: { value: '100', currency: 'EUR' },
    roUuid: 'ida',
    orgaUuid: 'bakery',
    segmentId: 'l',
    percentage: 0.8,
    reimbursedMaxAmount: '€150',
    needAttachment: true,
  });
});

const request = (fields: Partial<PastRequest>) => fields as PastRequest;

test.each<[type: PacPerkType, status: PastRequest['status'], canCancel: boolean]>([
  ['REIMBURSEMENT', 'PENDING_REFUND', true],
  ['GIFT_ENDOWMENT', 'NEW', true],
  ['GIFT_ENDOWMENT', 'VALIDATED', false],
  ['TICKETING', 'NEW', false],
  ['ANCV', 'NEW', false],
])('%s request in status %s is cancellable: %s', (type, status, canCancel) => {
  expect(isCancellable({ type, needOnlinePayment: null }, request({ status }))).toBe(canCancel);
});

test.each<[PacPerkType, boolean, Partial<PastRequest>, string | undefined]>([
  ['TICKETING', true, { paidAmount: 0, requestAmount: 12 }, '💳 Payment: €12.00'],
  ['TICKETING', true, { paidAmount: 9, status: 'CANCELED' }, '💳 Payment: €9.00 (canceled)'],
  ['ANCV', false, {}, ''],
  ['REIMBURSEMENT', false, {}, '💳 Refund'],
  ['TICKETING', false, { paidAmount: 9 }, undefined],
  ['OTHER', true, {}, undefined],
])('payment title for %s, online: %s', (type, needOnlinePayment, fields, title) => {
  const perk = { type, needOnlinePayment };
  const result = hasPayment(perk)
    ? (getPaymentTitle(i18n, perk, request(fields)) ?? '')
    : undefined;
  expect(result).toBe(title);
});

test('explains every status except UNSPECIFIED', () => {
  const explain = (status: PastRequest['status']) =>
    getMyRequestDescriptionCard(i18n, status, 'TRAVEL_ENDOWMENT', '3 May 2026');
  expect(explain('VALIDATED')).toContain('travel budget');
  expect(explain('CANCELED')).toContain('3 May 2026');
  expect(explain('REJECTED')).toContain('denied');
  expect([explain('UNSPECIFIED'), getMyRequestStatus(i18n, 'UNSPECIFIED')]).toEqual([
    null,
    undefined,
  ]);
});

test.each([
  ['ANCV_DELIVERY_POINT_DOMICILE', /at the address you gave/],
  ['ANCV_DELIVERY_POINT_HEADQUARTERS', /where to collect them/],
  [null, /where to collect them/],
] as const)('says where paper vouchers will be delivered: %s', (point, words) => {
  const perk = { type: 'ANCV', ancvType: 'PAPER', ancvDeliveryPoint: point };
  const { description } = getResultTexts(i18n, 'SUCCESS', { perk } as DetailedSituation);
  expect(description.map(({ text }) => text).join('')).toMatch(words);
});

describe('the recap', () => {
  const recap = (
    type: PacPerkType,
    { paymentRule, ...benefitRules }: Partial<Segment['benefitRules'] & Segment>,
    fields: Partial<PastRequest>,
  ) => {
    const rules = { endowmentRule: null, reimbursementRule: null, ...benefitRules };
    const applicableSegment = { benefitRules: rules, paymentRule: paymentRule ?? null };
    return describeRecap(i18n, { type, segment: applicableSegment, request: request(fields) });
  };

  test('of a refund shows the share and any available receipt', () => {
    const rules = {
      reimbursementRule: { type: null, minAmount: 0, maxAmount: 150, percentage: 0.57 },
    };
    const paid = { requestAmount: 90, refundAmount: 51.3, voucherUuid: 'receipt' };
    expect(
      recap('REIMBURSEMENT', rules, { ...paid, status: 'PROCESSED', documents: [] }),
    ).toMatchObject({
      lines: [
        { justification: '0 proof', amount: '€90' },
        { justification: 'Within the limit of €150', amount: '57 %' },
      ],
      amountValue: '€51.30',
      voucher: { id: 'receipt' },
    });
    expect(recap('REIMBURSEMENT', rules, { ...paid, status: 'VALIDATED' }).voucher).toBeUndefined();
  });

  test('omits an amount that failed to load and does not ask for payment', () => {
    const partial = { paidAmount: undefined, requestAmount: 90, status: 'NEW' } as const;
    const { amountValue, lines } = recap('TICKETING', {}, partial);
    expect([lines, amountValue]).toEqual([[], undefined]);
    expect(isUnpaid(request(partial))).toBe(false);
  });

  test('of cancelled tickets offers the credit note', () => {
    const cancelled = recap(
      'EVENT',
      {},
      {
        status: 'CANCELED',
        quantity: 3,
        paidAmount: 35.98,
        voucherUuid: 'receipt',
        voucherAvUuid: 'credit',
        segment: {
          uuid: 's',
          attachmentName: null,
          paymentRule: { amount: 19.99, supportedPercentage: 50 },
        },
      },
    );
    expect(cancelled).toMatchObject({
      title: 'Payment details (canceled)',
      lines: [{ justification: '3 e-tickets', amount: '€59.97' }, { amount: '-€29.99' }],
      voucher: { id: 'credit', label: 'Download the credit note' },
    });
  });

  test('of holiday vouchers without a share has one line', () => {
    const rules = { paymentRule: { amount: 200, supportedPercentage: 0 } };
    expect(recap('ANCV', rules, { requestAmount: 80 }).lines).toEqual([
      { title: 'Your request', amount: '€80.00' },
    ]);
  });
});
