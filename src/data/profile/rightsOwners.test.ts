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
  records: people.map((changes, index) => ({
    additionalRequest: null,
    rightOwnerRequest: { ...person, id: `declared-${index}`, ...changes },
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

const withReview = (status: 'ACCEPTED' | 'REJECTED', person: object): Profile => {
  const request = requestOf(person);
  const records = request.records.map((record) => ({ ...record, status }));
  return { ...profile, childrenCurrentRequest: { ...request, records } };
};

test.each([
  ['an accepted change', withReview('ACCEPTED', { rightOwnerId: 'Zoé' }), 2, 0],
  ['an accepted new child, already listed', withReview('ACCEPTED', { firstname: 'max' }), 2, 0],
  ['an accepted new child, not yet listed', withReview('ACCEPTED', { firstname: 'Noé' }), 3, 1],
  ['a rejected change', withReview('REJECTED', { rightOwnerId: 'Zoé' }), 2, 1],
])('%s', (_what, reviewedProfile, childCount, recordCount) => {
  const organization = toOrganization(reviewedProfile);
  expect(organization.childCount).toBe(childCount);
  expect(organization.children.request?.records).toHaveLength(recordCount);
});

test('uses the employer’s data for an accepted partner', () => {
  const request = withReview('ACCEPTED', { firstname: 'Adèle' }).childrenCurrentRequest;
  const { informations } = toOrganization({ ...profile, partnerCurrentRequest: request }).partner;
  expect(informations).toMatchObject({ firstname: 'Ada', status: undefined });
  expect(informations.request.firstname).toBeUndefined();
});
