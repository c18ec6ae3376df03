import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { purchaseHandlerInfosVar } from '@/data/purchase';
import { renderScreen } from '@/shared/testing';

import { ShippingScreen } from './ShippingScreen';

const countryCodes = [
  { iso: 'US', prefix: '+1' },
  { iso: 'FR', prefix: '+33' },
];
const configuration = { giftConfiguration: { shippingCountriesIso3: ['FRA', 'BEL'] } };
const address = {
  streetLineOne: '1 rue des Pommes',
  streetLineTwo: '',
  country: 'FRA',
  firstName: 'Léa',
  lastName: 'Garnier',
  phoneNumber: '+33612345678',
  zipCode: '75011',
  city: 'Paris',
};

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

beforeEach(() => {
  purchaseHandlerInfosVar({ shippingAddress: address });
});

const longCity = 'Saint-Remy-en-Bouzemont-Saint-Genest-et-Isson';

test('applies a changed address to the order only on "Next step"', async () => {
  const { opened } = await renderScreen(<ShippingScreen />, {
    responses: { getCountryCodes: { countryCodes }, giftConfiguration: configuration },
  });
  const city = await screen.findByLabelText('City');
  await userEvent.clear(city);
  await userEvent.paste(city, longCity);
  await press('Save');
  expect(purchaseHandlerInfosVar().shippingAddress).toEqual(address);
  await press('Next step');
  expect(purchaseHandlerInfosVar().shippingAddress).toEqual({ ...address, city: longCity });
  expect(opened()).toMatchObject([{ name: 'SummaryTransaction' }]);
});

test('offers a retry if the countries fail to load', async () => {
  let codes: object | Error = new Error('No connection');
  await renderScreen(<ShippingScreen />, {
    responses: { getCountryCodes: () => codes, giftConfiguration: configuration },
  });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  codes = { countryCodes };
  await userEvent.press(retry);
  await waitFor(() => expect(screen.getByLabelText('City')).toHaveDisplayValue('Paris'));
});
