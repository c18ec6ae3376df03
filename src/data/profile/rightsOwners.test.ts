import { toOrganization } from './rightsOwners';

type Profile = Parameters<typeof toOrganization>[0];

const person = {
  rightOwnerId: null,
  type: null,
  firstname: null,
  lastname: null,
  relationship: null,
  unionDate: null,
  birthdate: null,
};

const requestOf = (...people: (Partial<typeof person> | object)[]) => ({
  id: 'request',
  type: null,
  status: 'IN_PROGRESS' as const,
  records: people.map((one, index) => ({
    additionalRequest: null,
    rightOwnerRequest: { ...person, id: `declared-${index}`, ...one },
    documents: null,
    comment: null,
    status: 'TO_CHECK' as const,
  })),
});

const child = (id: string) => ({
  id,
  firstname: id,
  lastname: null,
  birthdate: null,
  files: null,
});

const profile: Profile = {
  orgaId: 'employer',
  userId: 'user',
  orga: null,
  rightsOwners: {
    partner: { ...child('Ada'), unionDate: null, unionType: 'PACS' },
    children: [child('Zoé'), child('Max')],
    hasFilledChildren: true,
    hasFilledPartner: true,
  },
  partnerCurrentRequest: requestOf({ firstname: 'Adèle' }),
  childrenCurrentRequest: requestOf({ rightOwnerId: 'Zoé' }, { firstname: 'Noé' }),
  subjectValidations: null,
  hasDependentChildren: { errorCodes: ['UNKNOWN'] },
};

test('counts a changed child once and keeps accepted and declared partner data', () => {
  expect(toOrganization(profile)).toMatchObject({
    childCount: 3,
    hasDependentChildren: undefined,
    partner: {
      informations: {
        firstname: 'Ada',
        relationship: 'PACS',
        request: { firstname: 'Adèle', status: 'TO_CHECK' },
      },
    },
  });
});

const settled = (status: 'ACCEPTED' | 'REJECTED', person: object): Profile => {
  const request = requestOf(person);
  const records = request.records.map((record) => ({ ...record, status }));
  return { ...profile, childrenCurrentRequest: { ...request, records } };
};

test.each([
  ['an accepted change', settled('ACCEPTED', { rightOwnerId: 'Zoé' }), 2, 0],
  ['an accepted new child, already listed', settled('ACCEPTED', { firstname: 'max' }), 2, 0],
  ['an accepted new child, not yet listed', settled('ACCEPTED', { firstname: 'Noé' }), 3, 1],
  ['a refused change', settled('REJECTED', { rightOwnerId: 'Zoé' }), 2, 1],
])('%s', (_what, given, childCount, open) => {
  const organization = toOrganization(given);
  expect(organization.childCount).toBe(childCount);
  expect(organization.children.request?.records).toHaveLength(open);
});

test('uses the employer’s data for an accepted partner', () => {
  const request = settled('ACCEPTED', { firstname: 'Adèle' }).childrenCurrentRequest;
  const { informations } = toOrganization({ ...profile, partnerCurrentRequest: request }).partner;
  expect(informations).toMatchObject({ firstname: 'Ada', status: undefined });
  expect(informations.request.firstname).toBeUndefined();
});
