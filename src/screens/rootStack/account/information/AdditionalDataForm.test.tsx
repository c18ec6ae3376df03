import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { pickDocument, type PickedFile } from '@/platform/documentPicker';
import { renderScreen } from '@/shared/testing';

import { CONFIGURABLE_TYPE, type AdditionalDataItem } from './additionalData';
import { AdditionalDataForm } from './AdditionalDataForm';
import { PersonalFormSections } from './personalForm';
import { PersonalInformationFormScreen } from './PersonalInformationFormScreen';

jest.mock('@/platform/documentPicker');

const item: AdditionalDataItem = {
  id: 'field',
  name: 'Quotient',
  type: CONFIGURABLE_TYPE.NUMERIC,
  description: null,
  needDocument: true,
  needValidation: true,
  isVisible: true,
  documentName: 'Tax notice',
  listTypeDefinition: null,
};

const document = { id: 'notice', name: 'notice.pdf', orgaId: null, userId: null };
const answered: AdditionalDataItem = {
  ...item,
  additionalDatas: {
    id: 'answer',
    value: '12',
    status: 'FILLED_BY_BENEF',
    schema: { id: 'field' },
    files: [document],
  },
};

const accepted = { pacUpdateAd: { __typename: 'PacUpdateAdResponse' } };
const refused = { pacUpdateAd: { __typename: 'GestionError' } };
const responses = { GetAllAdditionalData: {}, UpdateAdditionalData: accepted };

const render = (question: AdditionalDataItem, overrides = {}) =>
  renderScreen(<AdditionalDataForm organizationId="employer" item={question} />, {
    responses: { ...responses, ...overrides },
  });

const press = (text: string) => userEvent.press(screen.getByText(text));

test('keeps the stored document if the number changes', async () => {
  const { sent } = await render(answered);
  await fireEvent.changeText(screen.getByLabelText('Quotient'), '1,5');
  await press('Save');
  expect(sent('UpdateAdditionalData')).toEqual([
    {
      orgaId: 'employer',
      schemaId: 'field',
      value: '1.5',
      existingDocuments: ['notice'],
      uploadDocuments: [],
    },
  ]);
  await waitFor(() => expect(screen.queryByLabelText('Quotient')).toBeNull());
});

test('shows no error for an emptied field and disables saving until it is filled', async () => {
  const { sent } = await render(answered);
  await fireEvent.changeText(screen.getByLabelText('Quotient'), '');
  await fireEvent(screen.getByLabelText('Quotient'), 'submitEditing');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(sent('UpdateAdditionalData')).toEqual([]);
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Quotient'), '7');
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('sends nothing without the required document', async () => {
  const { sent } = await render(item);
  await fireEvent.changeText(screen.getByLabelText('Quotient'), '12');
  await press('Save');
  expect(sent('UpdateAdditionalData')).toEqual([]);
});

test('ignores a document that arrives after unmounting', async () => {
  let resolvePick = (_file: PickedFile) => {};
  jest.mocked(pickDocument).mockReturnValue(new Promise((resolve) => (resolvePick = resolve)));
  const { unmount } = await render(item);
  await userEvent.press(screen.getByTestId('tivra-import-file'));
  await userEvent.press(await screen.findByTestId('tivra-upload-file-action-0'));
  await unmount();
  await act(async () => resolvePick({ uri: 'file:///notice', type: 'application/pdf' }));
});

test('keeps the input if the gateway refuses the answer', async () => {
  await render(answered, { UpdateAdditionalData: refused });
  await fireEvent.changeText(screen.getByLabelText('Quotient'), '13');
  await press('Save');
  expect(screen.getByText('An error has occurred, please try again.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Quotient')).toHaveDisplayValue('13');
  expect(console).toHaveWarned('Not done');
});

test('asks for the document after the list value', async () => {
  const { sent } = await render({
    ...answered,
    type: CONFIGURABLE_TYPE.LIST,
    listTypeDefinition: { values: ['Tram', 'Boat'] },
  });
  await press('Boat');
  await press('Next');
  expect(screen.queryByText('Boat')).toBeNull();
  await press('Save');
  expect(sent('UpdateAdditionalData')).toMatchObject([{ value: 'Boat' }]);
});

test('an unknown field type can only be declined', async () => {
  await render({ ...answered, type: 'configurable:unheard-of' });
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await userEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
});

test('opens the second of two rows pressed at once, with its own value', async () => {
  const paramsFor = (additionalData: AdditionalDataItem) => ({
    personalFormProps: {
      personalFormSections: PersonalFormSections.ADDITIONAL_DATA,
      organizationsId: 'employer',
      additionalData,
    },
  });
  const day: AdditionalDataItem = { ...item, id: 'day', name: 'Day', type: CONFIGURABLE_TYPE.DATE };
  const OtherRow = () => {
    const navigation = useNavigation();
    return <Text onPress={() => navigation.setParams(paramsFor(day))}>Other row</Text>;
  };
  await renderScreen(
    <>
      <PersonalInformationFormScreen />
      <OtherRow />
    </>,
    { responses, params: paramsFor(answered) },
  );
  await press('Other row');
  expect(screen.getByRole('button', { name: 'Day' })).toBeOnTheScreen();
});
