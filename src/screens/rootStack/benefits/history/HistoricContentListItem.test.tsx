import { screen } from '@testing-library/react-native';

import { i18n } from '@/core/localization';
import type { ReceivedDistribution } from '@/data/distributions';
import { renderScreen } from '@/shared/testing';

import { HistoricContentListItem } from './HistoricContentListItem';

test.each([
  ['en', 'EUR', '€5.50 / €1,250'],
  ['fr', 'EUR', '5,50 € / 1 250 €'],
  ['en', 'GBP', '£5.50 / £1,250'],
])('in %s, formats %s as %s', async (language, currency, text) => {
  await i18n.changeLanguage(language);
  const item = {
    __typename: 'OrganizationDistribution',
    id: 7,
    amount: { value: '1250', currency },
    detail: { leftAmount: { value: '5.5', currency } },
    endDate: '2999-12-31',
  } as ReceivedDistribution;
  await renderScreen(<HistoricContentListItem item={item} />, {
    responses: { getCurrentUser: { authenticatedUser: { id: 'ana' } } },
  });
  const amounts = screen.getByTestId('tivra-uikit-amount-card-progress-amount');
  expect(amounts).toHaveTextContent(text, { normalizer: (content) => content.replace(/\s/g, ' ') });
});
