import type { ProposalResult, ProposalsResponse } from '@/data/purchase';
import { makeFee, makeProposal } from '@/data/purchase/fixtures';
import { createI18n } from '@/i18n';

import { getSuggestions, typeAmount } from './amountRules';
import { getRefusal } from './getRefusal';

const euros = (value: number | string) => ({ value: String(value), currency: 'EUR' });
const bounds = { minPrice: euros(5), maxPrice: euros(150) };

type Type = ProposalResult['cardCombinationType'];

const response = (...proposals: ProposalResult[]): ProposalsResponse => ({
  error: null,
  proposals,
});

test.each([
  ['', '5', '5'],
  ['', '0', ''],
  ['1', '10', '10'],
  ['1234', '12345', '1234'],
  ['5', '', ''],
  // Deleting the digits of a suggested amount with cents.
  ['112.55', '112.5', '112.5'],
  ['112.5', '112.', '112'],
])('changing "%s" to "%s" gives "%s"', (current, typed, amount) => {
  expect(typeAmount(current, typed)).toBe(amount);
});

describe('suggested amounts', () => {
  const near = (type: Type, amount: number) =>
    makeProposal({ cardCombinationType: type, totalFacialAmount: euros(amount) });

  test.each([
    ['for an unavailable amount', '45', response(near('FLOOR', 40), near('CEIL', 50)), 40, 50],
    ['below only', '45', response(near('FLOOR', 40)), 40, undefined],
    ['above only', '45', response(near('CEIL', 50)), undefined, 50],
    ['below minimum', '3', undefined, undefined, 5],
    ['above maximum', '200', undefined, 150, undefined],
    ['if the amount is available', '45', response(near('EQUAL', 45)), undefined, undefined],
    ['if nothing is', '45', response(), undefined, undefined],
    ['before typing', '', undefined, undefined, undefined],
  ])('%s', (_, value, priced, lower, higher) => {
    const { inferiorAmount, superiorAmount } = getSuggestions(value, bounds, priced);
    expect(
      [inferiorAmount?.value, superiorAmount?.value].map((amount) => amount && Number(amount)),
    ).toEqual([lower, higher]);
  });
});

describe('a refusal', () => {
  const i18n = createI18n('en');
  const fee = (amount: number, changes = {}): Partial<ProposalResult> => ({
    shopFee: makeFee(String(amount), changes),
  });
  const card = (upsell: number) => ({ upsellPossible: true, upsellAmount: euros(upsell) });
  const atMost = (amount: number) => `less than or equal to €${amount}.`;

  test.each([
    ['the whole balance', 50, {}, null],
    ['more than the balance', 51, {}, `To continue, please place an order ${atMost(50)}`],
    ['balance minus the fee', 48, fee(2), null],
    [
      'over balance minus fee',
      49,
      fee(2),
      `A service fee of €2 is added to the value of your order. Please place an order ${atMost(48)}`,
    ],
    [
      'with delivery',
      49,
      fee(2, { type: 'SHIPPING_FEES' }),
      `Delivery costs of €2 are added to the value of your order. Please place an order ${atMost(48)}`,
    ],
    ['a fee the user does not pay', 50, fee(2, { freeForBeneficiary: true }), null],
    ['a fee above the balance', 10, fee(60), `To continue, please place an order ${atMost(50)}`],
    ['a fee of zero', 51, fee(0), `To continue, please place an order ${atMost(50)}`],
    ['rest paid by card', 60, card(10), null],
    ['€0.50 paid by card', 50, card(0.5), 'The minimum by bank card is €1'],
    ['€1 paid by card', 51, card(1), null],
    ['below minimum', 3, {}, 'The minimum amount possible for this brand is €5.'],
    ['above maximum', 200, {}, 'The maximum amount possible for this brand is €150.'],
  ])('%s: €%d', (_, amount, changes, description) => {
    const request = { ...bounds, amount: euros(amount) };
    const refusal = getRefusal(i18n, { ...request, response: response(makeProposal(changes)) });
    expect(refusal?.description ?? null).toBe(description);
  });

  test("prefers the gateway's message", () => {
    const error = { title: 'Sold out', content: 'Come back tomorrow.' };
    const request = { ...bounds, amount: euros(30), response: { error, proposals: [] } };
    expect(getRefusal(i18n, request)).toEqual({
      title: 'Sold out',
      description: 'Come back tomorrow.',
    });
  });
});
