import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';

import { renderScreen, type MockResponse } from '@/shared/testing';

import { FoodAddressSelectionScreen } from './FoodAddressSelectionScreen';
import { NewCardDeliveryAddressScreen } from './NewCardDeliveryAddressScreen';

const home = {
  id: 'home',
  label: 'Home',
  recipient: 'Léa Garnier',
  addressLine1: '1 rue des Pommes',
  zipCode: '75011',
  city: 'Paris',
  countryIsoCode: 'FRA',
};
const office = { ...home, id: 'office', recipient: 'Front desk', addressLine1: '8 quai Vert' };
const user = { authenticatedUser: { id: 'lea', shippingAddress: home } };

const order = 'createCardForBeneficiary';
const offline = new Error('No connection');

const showAddresses = (responses: Record<string, MockResponse> = {}) =>
  renderScreen(<FoodAddressSelectionScreen />, {
    responses: {
      getCurrentUser: user,
      CustomerOrganizationAddresses: { foodOrganizationShippingAddresses: [office] },
      foodCustomerCards: { foodCustomerCards: { items: [{ id: 'old' }] } },
      [order]: { createCardForBeneficiary: { id: 'new' } },
      ...responses,
    },
  });

const press = async (text: string) => userEvent.press(await screen.findByText(text));
const isClosed = () => waitFor(() => expect(screen.queryByText('Order my card')).toBeNull());

test('orders a first card, but not before an address is selected', async () => {
  const { sent } = await showAddresses({ foodCustomerCards: { foodCustomerCards: null } });
  await press('Order my card');
  expect(sent(order)).toEqual([]);

  await press('Léa Garnier');
  await press('Front desk');
  await press('Order my card');
  await isClosed();
  expect(screen.getByText('Order successfully completed!')).toBeOnTheScreen();
  expect(sent(order)).toEqual([
    { queryInput: { beneficiaryId: 'lea', organizationDeliveryAddressId: 'office' } },
  ]);
});

test.each([
  ['refused', new GraphQLError('no')],
  ['answered without a card', { createCardForBeneficiary: null }],
])('an order that is %s can be retried', async (_end, response) => {
  await showAddresses({ [order]: response });
  await press('Front desk');
  await press('Order my card');
  expect(await screen.findByText('An error has occurred, please try again.')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: /Front desk/ })).toBeChecked();
  expect(console).toHaveWarned('Not done');
});

test('does not resend an order whose response was lost', async () => {
  let cards: object | Error = { foodCustomerCards: { items: [{ id: 'old' }] } };
  const { sent } = await showAddresses({
    foodCustomerCards: () => cards,
    [order]: () => {
      cards = offline;
      return offline;
    },
  });
  await press('Front desk');
  await press('Order my card');
  expect(await screen.findByText(/We do not know yet/)).toBeOnTheScreen();

  cards = { foodCustomerCards: { items: [{ id: 'old' }, { id: 'new' }] } };
  await press('Order my card');
  await isClosed();
  expect(sent(order)).toHaveLength(1);
  expect(console).toHaveWarned('Not done');
});

test('warns about a card ordered elsewhere before ordering another', async () => {
  let items = [{ id: 'old' }];
  const { client, sent } = await showAddresses({
    foodCustomerCards: () => ({ foodCustomerCards: { items } }),
  });
  await press('Front desk');
  items = [{ id: 'old' }, { id: 'new' }];
  await act(async () => client.refetchQueries({ include: 'active' }));
  await press('Order my card');
  expect(await screen.findByText(/^This has changed/)).toBeOnTheScreen();
  expect(sent(order)).toEqual([]);

  await press('Order my card');
  await isClosed();
  expect(sent(order)).toHaveLength(1);
  expect(console).toHaveWarned('Not done');
});

test('offers only the home address if the employers’ fail to load', async () => {
  const { opened } = await showAddresses({ CustomerOrganizationAddresses: offline });
  await userEvent.press(await screen.findByTestId('tivra-edit-address'));
  expect(opened()).toEqual([
    expect.objectContaining({
      name: 'NewCardDeliveryAddress',
      params: { address: expect.objectContaining(home) },
    }),
  ]);
  expect(screen.queryByText('Add a home address')).toBeNull();
});

test('saves all fields of an address', async () => {
  const save = 'updateSelfPersonalShippingAddress';
  const { sent } = await renderScreen(<NewCardDeliveryAddressScreen />, {
    params: { address: home },
    responses: {
      getCurrentUser: user,
      giftConfiguration: { giftConfiguration: { shippingCountriesIso3: ['FRA', 'BEL'] } },
      [save]: { updateCreateAuthenticatedUserBillingAndShippingAddress: user.authenticatedUser },
    },
  });
  const zipCode = await screen.findByLabelText('Zip code');
  await userEvent.clear(zipCode);
  await userEvent.type(zipCode, '690');
  expect(screen.getByRole('alert')).toHaveTextContent(/at least 4 characters/);
  await userEvent.type(zipCode, '03');
  await press('Save');
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
  const { id: _id, ...address } = home;
  expect(sent(save)).toEqual([
    { patch: { shippingAddress: { ...address, addressLine2: '', zipCode: '69003' } } },
  ]);
});
