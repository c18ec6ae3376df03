import { makePurchasedCard } from '@/data/purchasedCards/fixtures';
import { createMockClient } from '@/shared/testing';

import { fetchVoucherFile } from './fetchVoucher';

const file = (text: string) => ({ __typename: 'GiftFile', file: text });
const withCode = (primary: string) => makePurchasedCard({ codes: { primary, secondary: null } });

test('caches a voucher by its codes, but never an error', async () => {
  const responses = [{ __typename: 'GiftError', code: 'NOT_READY' }, file('old'), file('new')];
  const { client } = createMockClient({
    UserId: { authenticatedUser: { id: 'lea' } },
    DownloadCardVoucher: () => ({ downloadCardVoucher: responses.shift() }),
  });
  await expect(fetchVoucherFile(client, withCode('1'))).rejects.toThrow();
  expect(await fetchVoucherFile(client, withCode('1'))).toBe('old');
  expect(await fetchVoucherFile(client, withCode('1'))).toBe('old');
  expect(await fetchVoucherFile(client, withCode('2'))).toBe('new');
});
