import type { ProposalResult } from '@/data/purchase';
import { makeArticle, makeProposal } from '@/data/purchase/fixtures';

import { isSamePrice } from './isSamePrice';

const euros = (value: string) => ({ value, currency: 'EUR' });

test.each<[what: string, current: Partial<ProposalResult>, isSame: boolean]>([
  ['trailing zeros', { totalAmount: euros('30.00'), upsellAmount: null }, true],
  ['more money in the wallet', { totalEndowment: euros('70') }, true],
  ['less money', { totalEndowment: euros('40') }, false],
  ['a part paid by bank card', { totalEndowment: euros('10'), upsellAmount: euros('20') }, false],
  ['a discount that has ended', { totalAmount: euros('31.50') }, false],
  ['other cards', { articles: [makeArticle(), makeArticle({ code: 'card-0' })] }, false],
])('%s', (_what, current, isSame) => {
  expect(isSamePrice(makeProposal(), makeProposal(current))).toBe(isSame);
});
