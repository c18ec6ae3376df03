import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/shared/testing';

import { RibFormScreen } from './RibFormScreen';

const saved = { __typename: 'PacBankDetails', iban: 'BE68539007547034' };
const refused = { __typename: 'GestionError', errorCodes: ['INTERNAL'] };

async function fillForm() {
  await fireEvent.changeText(screen.getByLabelText('Account Holder'), 'Ana Ruiz');
  await fireEvent.changeText(screen.getByLabelText('IBAN'), 'be68 5390 0754 7034');
  await fireEvent.changeText(screen.getByLabelText('BIC'), 'kredbebb');
}

test('saves a new account once, with sanitised IBAN and BIC', async () => {
  const { sent } = await renderScreen(<RibFormScreen />, {
    params: { isGestion: true },
    responses: { updateBankDetails: { pacUpdateBankDetails: saved } },
  });
  await fillForm();
  await fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText(/^Your RIB has been registered/)).toBeOnTheScreen();
  expect(await screen.findByText('Screen before')).toBeOnTheScreen();
  expect(sent('updateBankDetails')).toEqual([
    { data: { holder: 'Ana Ruiz', iban: 'BE68539007547034', bic: 'KREDBEBB' } },
  ]);
  // Once for the form, and once after saving.
  expect(sent('HasBankDetails')).toHaveLength(2);
});

test.each([
  ['a changed account', { fromEditCta: true }, false],
  ['an account already added elsewhere', { isGestion: true }, true],
])('%s needs a confirmation; a failure keeps the input', async (_what, params, hasBankDetails) => {
  const { sent } = await renderScreen(<RibFormScreen />, {
    params,
    responses: {
      HasBankDetails: { authenticatedUser: { hasBankDetails } },
      getCurrentUser: { authenticatedUser: {} },
      updateBankDetails: { pacUpdateBankDetails: refused },
    },
  });
  await fillForm();
  await fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText(/^The old bank details will be deleted/)).toBeOnTheScreen();
  expect(sent('updateBankDetails')).toHaveLength(0);

  await fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText('An error has occurred, please try again.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Account Holder')).toHaveDisplayValue('Ana Ruiz');
  expect(console).toHaveWarned('Not done');
});
