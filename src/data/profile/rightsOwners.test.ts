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

test('a changed child counts once, and a partner is known as accepted and as declared', () => {
  expect(toOrganization(profile)).toMatchObject({
    childCount: 3,
    hasDependentChildren: undefined,
    partner: {
      informations: {
        firstname: 'Ada',
        relationship: 'PACS',
        request: { firstname: 'Adèle', status: 'IN_PROGRESS' },
      },
    },
  });
});
