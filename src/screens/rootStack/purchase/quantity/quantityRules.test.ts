import type { LabelStock, LabelStockSelected, ProposalsResponse } from '@/data/purchase';
import { makeFee, makeProposal } from '@/data/purchase/fixtures';
import { createI18n } from '@/i18n';

import {
  changeSelection,
  discount,
  getChoices,
  getQuantityRefusal,
  getQuantitySummary,
} from './quantityRules';

const euros = (value: string) => ({ value, currency: 'EUR' });
const ticket = (id: string, quantity = 20): LabelStock => ({
  label: { id, code: id, titles: [] },
  price: euros('10'),
  quantity,
});

test.each([
  [0, ['0']],
  [3, ['0', '1', '2', '3']],
  [25, ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9', '10']],
])('choices with %d left', (left, choices) => {
  expect(getChoices(ticket('a', left))).toEqual(choices);
});

test('puts a new choice first and removes a choice at 0', () => {
  const describeSelection = (selection: LabelStockSelected[]) =>
    selection.map(({ labelStock, quantity }) => `${quantity}${labelStock.label.id}`).join(' ');
  const both = changeSelection(changeSelection([], ticket('a'), 2), ticket('b'), 3);
  expect(describeSelection(both)).toBe('3b 2a');
  expect(describeSelection(changeSelection(both, ticket('a'), 5))).toBe('3b 5a');
  expect(describeSelection(changeSelection(both, ticket('b'), 0))).toBe('2a');
  expect(describeSelection(changeSelection(both, ticket('c'), 0))).toBe('3b 2a');
});

test.each([
  ['10', 0.05, '9.5'],
  ['9.99', 0.05, '9.49'],
  ['12', 0.1, '10.8'],
  ['10', undefined, '10'],
])('€%s with a discount of %s costs €%s', (price, ratio, reduced) => {
  expect(discount(euros(price), ratio).value).toBe(reduced);
});

describe('a selection', () => {
  const i18n = createI18n('en');
  const proposals = (...changes: Parameters<typeof makeProposal>): ProposalsResponse => ({
    error: null,
    proposals: [makeProposal(...changes)],
  });
  const short = { remainingAmount: euros('-4'), fromBalance: false, balance: euros('50') };
  const enough = { remainingAmount: euros('4'), fromBalance: true, balance: euros('50') };

  test.each([
    ['paid by the wallet', enough, proposals(), undefined],
    ['partly paid by card', short, proposals({ upsellPossible: true }), undefined],
    ['above the balance', short, proposals(), 'less than or equal to €50.'],
    ['too expensive with the fee', short, proposals({ shopFee: makeFee('2') }), 'equal to €48.'],
    ['with an excessive fee', short, proposals({ shopFee: makeFee('60') }), 'equal to €50.'],
    [
      'sold out',
      enough,
      { error: { title: 'Sold out', content: 'Too late.' }, proposals: [] },
      'Too late.',
    ],
    ['without a response', short, undefined, 'try again later.'],
  ])('%s', (_, money, response, reason) => {
    const description = getQuantityRefusal(i18n, { ...money, response })?.description;
    if (reason) expect(description).toMatch(new RegExp(`${reason}$`));
    else expect(description).toBeUndefined();
  });

  test('shows the card’s share', () => {
    const response = proposals({ upsellPossible: true });
    expect(getQuantitySummary(i18n, { ...short, response })).toMatchObject({
      title: 'To be paid by credit card',
      amount: '€4',
    });
  });
});
