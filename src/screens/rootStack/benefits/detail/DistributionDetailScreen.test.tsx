import { screen } from '@testing-library/react-native';

import { renderScreen } from '@/shared/testing';

import { DistributionDetailScreen } from './DistributionDetailScreen';

const euros = (value: string) => ({ value, currency: 'EUR' });

test('shows the distribution, not a voucher with the same id', async () => {
  const name = { id: '1', language: 'ENGLISH', text: 'Gifts' };
  const gift = {
    __typename: 'OrganizationDistribution',
    id: 7,
    amount: euros('120'),
    wallet: { id: 1, names: [name] },
    detail: { leftAmount: euros('120') },
  };
  const voucher = { id: '7', name: 'Culture voucher', receivedAmount: euros('30') };
  await renderScreen(<DistributionDetailScreen />, {
    params: { distributionId: '7', kind: 'OrganizationDistribution' },
    responses: {
      getCurrentUser: { authenticatedUser: { id: 'ana' } },
      Distributions: {
        authenticatedUser: {
          id: 'ana',
          dpsAssignedCredits: { items: [voucher] },
          genericDistributions: { items: [gift] },
        },
      },
    },
  });
  expect((await screen.findAllByText('Gifts')).length).toBeGreaterThan(0);
  expect(screen.queryByText('Culture voucher')).toBeNull();
});
