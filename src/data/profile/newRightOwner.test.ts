import { addDeclaredChild, toNewRightOwner } from './newRightOwner';
import { isDeclaredChild } from './rightOwnerView';
import type { OrganizationHandler } from './rightsOwners';

const file = (id: string) => ({ id, name: `${id}.pdf`, orgaId: null, userId: null });

const zoe = {
  id: 'zoe',
  firstname: 'Zoé',
  lastname: 'Morel',
  birthdate: '2019-04-02',
  files: [file('birth')],
};

const declared = {
  rightOwnerId: null,
  type: null,
  relationship: null,
  unionDate: null,
  birthdate: '2021-01-31',
  lastname: 'Morel',
};

const recordOf = (firstname: string, status: 'TO_CHECK' | 'REJECTED') => ({
  additionalRequest: null,
  rightOwnerRequest: { ...declared, id: `request-${firstname}`, firstname },
  documents: [],
  comment: null,
  status,
});

const organization = (changes: Partial<OrganizationHandler> = {}): OrganizationHandler => ({
  orgaId: 'employer',
  orgaName: 'Employer',
  childCount: 3,
  children: {
    isActivated: true,
    treated: [zoe],
    request: {
      id: 'request',
      type: null,
      status: 'IN_PROGRESS',
      records: [recordOf('Max', 'TO_CHECK'), recordOf('Noé', 'REJECTED')],
    },
  },
  partner: { isActivated: true, informations: { request: {} } },
  ...changes,
});

const child = { orgaId: 'employer', rightOwnerType: 'CHILD' } as const;
const partner = { orgaId: 'employer', rightOwnerType: 'PARTNER' } as const;

test.each([
  ['an accepted child in upper case', { ...zoe, firstname: 'ZOÉ' }, {}, true],
  ['the child being edited', zoe, { rightOwnerId: 'zoe' }, false],
  [
    'a child with the same name and another birth date',
    { ...zoe, birthdate: '2020-04-02' },
    {},
    false,
  ],
  ['a child under review', { ...declared, firstname: 'Max' }, {}, true],
  ['a child the employer rejected', { ...declared, firstname: 'Noé' }, {}, false],
])('%s', (_who, person, ids, isDuplicate) => {
  expect(isDeclaredChild(organization(), person, ids)).toBe(isDuplicate);
});

test('counts and recognises a new child at once, but does not recount an edited one', () => {
  const next = { ...toNewRightOwner(child), firstname: 'Lou', lastname: 'Morel', birthdate: 'day' };
  const after = addDeclaredChild(organization(), next);
  expect(after.childCount).toBe(4);
  expect(isDeclaredChild(after, next)).toBe(true);
  expect(addDeclaredChild(organization(), { ...next, rightOwnerId: 'zoe' }).childCount).toBe(3);
});

test.each([
  [8, { isLastChild: false, canAddAnother: true }],
  [9, { isLastChild: true, canAddAnother: false }],
])('with %i children', (childCount, expected) => {
  expect(toNewRightOwner(child, organization({ childCount }))).toMatchObject(expected);
});

const accepted = { firstname: 'Ada', unionDate: '2014-06-21', files: [file('old')] };
const request = {
  firstname: 'Adèle',
  unionDate: '2020-02-29',
  relationship: 'MARRIAGE' as const,
  files: [file('new')],
};

const single = { relationship: 'SINGLE' as const, firstname: null };

test.each([
  ['is under review', 'TO_CHECK' as const, request, request],
  ['was rejected', 'REJECTED' as const, request, request],
  ['was rejected as single', 'REJECTED' as const, single, accepted],
  ['is settled', undefined, {}, accepted],
])('prefills a partner whose data %s', (_what, status, declared, { files, ...expected }) => {
  const informations = { ...accepted, status, request: { ...declared, status } };
  const current = organization({ partner: { isActivated: true, informations } });
  expect(toNewRightOwner(partner, current)).toMatchObject({ ...expected, storedFiles: files });
});
