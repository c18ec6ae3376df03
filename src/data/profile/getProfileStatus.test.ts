import type { ExtendedProfiles } from './documents';
import { getProfileStatus } from './getProfileStatus';

const complete = (completionRate: number | null | undefined) => ({
  __typename: 'PacUserEpCompletionRateResponse' as const,
  completionRate,
});
const refused = { __typename: 'GestionError' as const, errorCodes: ['UNKNOWN'] };
const request = { id: '1' };

test.each([
  ['no employer asks for anything', [], 'VALIDATED'],
  ['a rate that cannot be told', [[refused, null]], 'VALIDATED'],
  ['nobody knows whether something waits', [[complete(100), undefined]], 'UNKNOWN'],
  ['nobody knows how much is complete', [[complete(undefined), null]], 'UNKNOWN'],
  ['sent and waiting', [[complete(100), request]], 'IN_PROGRESS'],
  [
    'one incomplete profile among others',
    [
      [complete(100), request],
      [complete(80), null],
    ],
    'INCOMPLETE',
  ],
  ['an answer without its rate', [[complete(null), null]], 'INCOMPLETE'],
] as const)('%s', (_title, profiles, status) => {
  const answer = profiles.map(([userEpCompletionRate, adCurrentRequest], index) => ({
    orgaId: String(index),
    userEpCompletionRate,
    adCurrentRequest,
  }));
  expect(getProfileStatus(answer as ExtendedProfiles)).toBe(status);
});
