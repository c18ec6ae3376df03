import { isFullyLoaded, isUnknownType } from '@/core/gateway';

import type { ProfileStatus } from './profileHandlerInfos';

import type { ExtendedProfiles } from './documents';

/** An incomplete profile takes precedence over one that is under review. */
export function getProfileStatus(profiles: ExtendedProfiles | undefined): ProfileStatus {
  const known = (profiles ?? []).filter((profile) => profile !== null);
  const isIncomplete = known.some(
    ({ userEpCompletionRate: rate }) =>
      rate?.__typename === 'PacUserEpCompletionRateResponse' &&
      isFullyLoaded(rate) &&
      rate.completionRate !== 100,
  );
  if (isIncomplete) return 'INCOMPLETE';
  const isNew = known.some(({ userEpCompletionRate: rate }) => isUnknownType(rate));
  if (isNew || !isFullyLoaded(known)) return 'UNKNOWN';
  return known.some(({ adCurrentRequest }) => adCurrentRequest) ? 'IN_PROGRESS' : 'VALIDATED';
}
