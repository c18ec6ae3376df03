import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/shared/testing';

import { SharedDistributionsStackContext } from '../SharedDistributionsStackContext';
import { BalanceSharingSummary } from './BalanceSharingSummary';

const HOUR = 3_600_000;
const euros = (value: string) => ({ value, currency: 'EUR' });
const lea = { firstName: 'Léa', lastName: 'G', mail: 'lea@a.example', sharedAmount: euros('5') };

test('does not share a budget that expired while the summary was open, and says why', async () => {
  const send = jest.fn();
  const sharing = { recipients: [lea], setRecipients: jest.fn(), send, isSending: false };
  const gift = {
    __typename: 'OrganizationDistribution',
    id: 7,
    endDate: new Date(Date.now() + HOUR).toISOString(),
    detail: { leftAmount: euros('20') },
  };
  const user = { id: 'ana', genericDistributions: { items: [gift] } };
  await renderScreen(
    <SharedDistributionsStackContext value={sharing}>
      <BalanceSharingSummary />
    </SharedDistributionsStackContext>,
    {
      params: { distributionId: '7', distributionName: 'Gifts', leftAmount: euros('30') },
      responses: { Distributions: { authenticatedUser: user } },
    },
  );
  await screen.findByText('€15');
  const later = Date.now() + 2 * HOUR;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await fireEvent.press(screen.getByText('Finalize'));
  clock.mockRestore();
  expect(screen.getByText(/^Your budget has expired/)).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
});
