import { i18n } from '@/core/localization';

import {
  CONFIGURABLE_TYPE,
  describeAnswer,
  getAdditionalDataInputText,
  getAdditionalDataVariableValue,
  getCurrentValue,
  type AdditionalDataItem,
} from './additionalData';

const record = (value: string, status: 'ACCEPTED' | 'REJECTED' | 'TO_CHECK') => ({
  additionalRequest: { schemaId: 'field', value },
  rightOwnerRequest: null,
  documents: null,
  comment: null,
  status,
});

const known = (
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

const pending = record('13', 'TO_CHECK');

test.each([
  ['nothing', {}, ''],
  [
    'the user’s own',
    { additionalDatas: known('12', 'FILLED_BY_BENEF'), responseRequest: pending },
    '12',
  ],
  [
    'the employer’s',
    { additionalDatas: known('12', 'FILLED_BY_ADMIN'), responseRequest: pending },
    '13',
  ],
  [
    'an empty one',
    { additionalDatas: known('', 'FILLED_BY_BENEF'), responseRequest: pending },
    '13',
  ],
  ['a refused one', { subjectValidation: record('11', 'REJECTED') }, '11'],
])('a form starts with %s', (_title, answers, value) => {
  expect(getCurrentValue(itemWith(answers))).toBe(value);
});

test('an accepted answer stands beside the one that shall take its place', () => {
  const item = itemWith(
    {
      subjectValidation: record('2023-01-10', 'ACCEPTED'),
      responseRequest: record('2024-02-20', 'TO_CHECK'),
    },
    CONFIGURABLE_TYPE.DATE,
  );
  expect(describeAnswer(item)).toMatchObject({
    value: '10/01/2023',
    newValue: '20/02/2024',
    reviewStatus: 'TO_CHECK',
  });
});

test('a refusal of the user’s is one until they answer after all', () => {
  const additionalDatas = known('', 'REFUSED_BY_BENEF');
  expect(describeAnswer(itemWith({ additionalDatas })).isDeclined).toBe(true);
  expect(describeAnswer(itemWith({ additionalDatas, responseRequest: pending }))).toMatchObject({
    isDeclined: false,
    value: '13',
  });
});

test.each([
  ['fr', '842,5'],
  ['en', '842.5'],
])('%s writes 842.5 as %s, and sends it as it was', async (language, text) => {
  await i18n.changeLanguage(language);
  const item = itemWith({ additionalDatas: known('842.5', 'FILLED_BY_ADMIN') });
  expect([describeAnswer(item).value, getCurrentValue(item)]).toEqual([text, text]);
  expect(getAdditionalDataVariableValue(item.type, text)).toBe('842.5');
});

test('numbers are sent with a point, and what is no day is not shown as one', () => {
  expect(getAdditionalDataVariableValue(CONFIGURABLE_TYPE.NUMERIC, '1,5')).toBe('1.5');
  expect(getAdditionalDataVariableValue(CONFIGURABLE_TYPE.TEXT, 'a,b')).toBe('a,b');
  const item = itemWith(
    { additionalDatas: known('soon', 'FILLED_BY_ADMIN') },
    CONFIGURABLE_TYPE.DATE,
  );
  expect(getAdditionalDataInputText(item)).toBe('');
});
