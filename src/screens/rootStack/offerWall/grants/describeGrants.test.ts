import { createI18n } from '@/i18n';

import { describeGrant } from './describeGrants';
import { makeGrant } from './fixtures';

const i18n = createI18n('fr');
const euros = (value: string) => ({ value, currency: 'EUR' });
const plain = (text: string) => text.replace(/[\u00a0\u202f]/g, ' ');

test.each([
  [
    { fundedRatio: 0.5, remainingAmount: euros('100') },
    "Bénéficiez de 50% pris en charge sur vos e-billets, dans la limite d'un montant de €100.",
    '€100 pris en charge restants.',
  ],
  [
    { fundedRatio: 0.07, remainingCount: 0, limitCount: 4 },
    'Bénéficiez de 7% pris en charge sur vos e-billets.',
    '0 e-billet pris en charge restant.',
  ],
  [
    { paidAmountPerUser: euros('20'), remainingCount: 2 },
    "Bénéficiez de 2 e-billets au prix de €20 l'unité.",
    '2 e-billets pris en charge restants.',
  ],
  [
    { fundedAmountPerUser: euros('5'), limitCount: 3 },
    'Bénéficiez de 3 e-billets à hauteur de €5 pris en charge par e-billet.',
    '3 e-billets pris en charge restants.',
  ],
  [{ remainingAmount: euros('1') }, '', '€1 pris en charge restant.'],
  // What could not be read is left out.
  [
    { paidAmountPerUser: euros('20'), remainingCount: undefined, limitCount: 4 },
    "Bénéficiez de e-billets au prix de €20 l'unité.",
    '',
  ],
])('grant texts: %o', (fields, sentence, amount) => {
  const texts = describeGrant(makeGrant(fields), i18n);
  expect(plain(texts.sentence)).toBe(sentence);
  expect(plain(texts.amount)).toBe(amount);
});
