import { i18n } from '@/core/localization';

import {
  CONFIGURABLE_TYPE,
  describeAnswer,
  getAdditionalDataInputText,
  getAdditionalDataVariableValue,
  getCurrentValue,
  type AdditionalDataItem,
} from './additionalData';

const submittedAnswer = (value: string, status: 'ACCEPTED' | 'REJECTED' | 'TO_CHECK') => ({
  additionalRequest: { schemaId: 'field', value },
  rightOwnerRequest: null,
  documents: null,
  comment: null,
  status,
});

const storedAnswer = (
  value: string,
  status: 'FILLED_BY_ADMIN' | 'FILLED_BY_BENEF' | 'REFUSED_BY_BENEF',
) => ({
  id: 'answer',
  schema: { id: 'field' },
  files: null,
  value,
  status,
});

const itemWith = (
  answers: Partial<AdditionalDataItem>,
  type: string = CONFIGURABLE_TYPE.NUMERIC,
): AdditionalDataItem => ({
  id: 'field',
  name: 'Field',
  type,
  description: null,
  needDocument: false,
  needValidation: true,
  isVisible: true,
  documentName: null,
  listTypeDefinition: null,
  ...answers,
});

const pendingAnswer = submittedAnswer('13', 'TO_CHECK');

test.each([
  ['no answer', {}, ''],
  [
    'user’s answer',
    { additionalDatas: storedAnswer('12', 'FILLED_BY_BENEF'), responseRequest: pendingAnswer },
    '12',
  ],
  [
    'employer’s answer',
    { additionalDatas: storedAnswer('12', 'FILLED_BY_ADMIN'), responseRequest: pendingAnswer },
    '13',
  ],
  [
    'empty answer',
    { additionalDatas: storedAnswer('', 'FILLED_BY_BENEF'), responseRequest: pendingAnswer },
    '13',
  ],
  ['rejected answer', { subjectValidation: submittedAnswer('11', 'REJECTED') }, '11'],
])('initial value: %s', (_title, answers, value) => {
  expect(getCurrentValue(itemWith(answers))).toBe(value);
});

test('shows an accepted answer next to its pending replacement', () => {
  const item = itemWith(
    {
      subjectValidation: submittedAnswer('2023-01-10', 'ACCEPTED'),
      responseRequest: submittedAnswer('2024-02-20', 'TO_CHECK'),
    },
    CONFIGURABLE_TYPE.DATE,
  );
  expect(describeAnswer(item)).toMatchObject({
    value: '10/01/2023',
    newValue: '20/02/2024',
    reviewStatus: 'TO_CHECK',
  });
});

test('a declined field is no longer declined once answered', () => {
  const additionalDatas = storedAnswer('', 'REFUSED_BY_BENEF');
  expect(describeAnswer(itemWith({ additionalDatas })).isDeclined).toBe(true);
  expect(
    describeAnswer(itemWith({ additionalDatas, responseRequest: pendingAnswer })),
  ).toMatchObject({
    isDeclined: false,
    value: '13',
  });
});

test.each([
  ['fr', '842,5'],
  ['en', '842.5'],
])('%s shows 842.5 as %s and sends it unchanged', async (language, text) => {
  await i18n.changeLanguage(language);
  const item = itemWith({ additionalDatas: storedAnswer('842.5', 'FILLED_BY_ADMIN') });
  expect([describeAnswer(item).value, getCurrentValue(item)]).toEqual([text, text]);
  expect(getAdditionalDataVariableValue(item.type, text)).toBe('842.5');
});

test('sends a decimal point and shows an invalid date as empty', () => {
  expect(getAdditionalDataVariableValue(CONFIGURABLE_TYPE.NUMERIC, '1,5')).toBe('1.5');
  expect(getAdditionalDataVariableValue(CONFIGURABLE_TYPE.TEXT, 'a,b')).toBe('a,b');
  const item = itemWith(
    { additionalDatas: storedAnswer('soon', 'FILLED_BY_ADMIN') },
    CONFIGURABLE_TYPE.DATE,
  );
  expect(getAdditionalDataInputText(item)).toBe('');
});
