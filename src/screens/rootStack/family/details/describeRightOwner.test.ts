import {
  describeRightOwner,
  getUnions,
  toBirthdateLines,
  toFileLines,
  toNameLines,
} from './describeRightOwner';

const file = (name: string) => ({ id: name, name, orgaId: null, userId: null });

test('shows old, then declared values of a changed child', () => {
  const child = {
    firstname: 'Zoé',
    lastname: 'Morel',
    birthdate: '2015-03-09',
    files: [file('new')],
    currentValues: {
      firstname: 'Zoe',
      lastname: 'Morel',
      birthdate: '2015-03-08',
      files: [file('old')],
    },
  };
  expect(toNameLines(child, 'firstname')).toEqual([
    { text: 'Zoe' },
    { text: 'Zoé', isHighlighted: true },
  ]);
  expect(toNameLines(child, 'lastname')).toEqual([{ text: 'Morel' }]);
  expect(toBirthdateLines(child)).toEqual([
    { text: '08/03/2015' },
    { text: '09/03/2015', isHighlighted: true },
  ]);
  expect(toFileLines(child)).toEqual([{ text: 'old' }, { text: 'new', isHighlighted: true }]);
});

test('shows an unchanged child’s documents once', () => {
  const files = [file('birth')];
  expect(toFileLines({ files, currentValues: { files } })).toEqual([{ text: 'birth' }]);
});

test.each([
  [{ relationship: 'MARRIAGE', currentValues: { relationship: 'PACS' } }, ['MARRIAGE', 'PACS']],
  [{ currentValues: { relationship: 'PACS' } }, ['PACS']],
  [{}, ['SINGLE']],
] as const)('the unions of %j', (partner, unions) => {
  expect(getUnions(partner)).toEqual(unions);
});

const describeRejected = (declared: object, accepted: object = {}) =>
  describeRightOwner(
    { ...accepted, status: 'REJECTED', currentValues: declared },
    false,
    String,
  ).map(({ lines }) => lines.map(({ text }) => text));

test('shows rejected partner values after the valid ones', () => {
  const ada = { firstname: 'Ada', lastname: 'Morel', relationship: 'PACS' };
  const adele = { firstname: 'Adèle', lastname: 'Morel', relationship: 'PACS' };
  expect(describeRejected(adele, ada)).toEqual([['Morel'], ['Ada', 'Adèle'], ['PACS'], []]);
  expect(describeRejected({ relationship: 'SINGLE' }, ada)).toEqual([
    ['Morel'],
    ['Ada'],
    ['PACS', 'SINGLE'],
    [],
  ]);
  expect(describeRejected({ relationship: 'SINGLE' })).toEqual([['SINGLE']]);
});
