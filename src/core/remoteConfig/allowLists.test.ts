import { isTopUpAvailable } from './allowLists';

const user = {
  id: 'ana',
  allOrganizationSpecificData: [
    { organization: { id: 'bakery', name: 'Bakery' } },
    { organization: { id: '4711', name: 'Soap' } },
  ],
};

test.each([
  { active: true, available: true },
  { active: true, onlyUsers: [], onlyOrganizations: [], available: true },
  { active: true, onlyUsers: ['ana'], available: true },
  { active: true, onlyUsers: ['ben'], available: false },
  { active: true, onlyUsers: ['ben'], onlyOrganizations: ['bakery'], available: true },
  { active: true, onlyOrganizations: [4711], available: true },
  { active: true, onlyOrganizations: ['bank'], available: false },
  { active: false, onlyUsers: ['ana'], available: false },
  { active: true, onlyUsers: ['ana'], of: null, available: false },
])('top-up: %o', ({ available, of = user, ...topUp }) => {
  expect(isTopUpAvailable(topUp, of)).toBe(available);
});
