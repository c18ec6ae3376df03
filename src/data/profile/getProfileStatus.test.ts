import type { ExtendedProfiles } from './documents';
import { getProfileStatus } from './getProfileStatus';

const complete = (completionRate: number | null | undefined) => ({
  __typename: 'PacUserEpCompletionRateResponse' as const,
  completionRate,
});
const refused = { __typename: 'GestionError' as const, errorCodes: ['UNKNOWN'] };
const request = { id: '1' };

test.each([
  ['no employer profiles', [], 'VALIDATED'],
  ['a completion rate error', [[refused, null]], 'VALIDATED'],
  ['pending request not loaded', [[complete(100), undefined]], 'UNKNOWN'],
  ['completion rate not loaded', [[complete(undefined), null]], 'UNKNOWN'],
  ['pending request', [[complete(100), request]], 'IN_PROGRESS'],
  [
    'one incomplete profile among others',
    [
      [complete(100), request],
      [complete(80), null],
    ],
    'INCOMPLETE',
  ],
  ['no completion rate', [[complete(null), null]], 'INCOMPLETE'],
] as const)('%s', (_title, profiles, status) => {
  const response = profiles.map(([userEpCompletionRate, adCurrentRequest], index) => ({
    orgaId: String(index),
    userEpCompletionRate,
    adCurrentRequest,
  }));
  expect(getProfileStatus(response as ExtendedProfiles)).toBe(status);
});
