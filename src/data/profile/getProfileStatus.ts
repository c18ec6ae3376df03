import { isFullyLoaded, isUnknownType } from '@/core/gateway';

import type { ExtendedProfiles } from './documents';
import type { ProfileStatus } from './profileHandlerInfos';

/** An incomplete profile takes precedence over one that is under review. */
export function getProfileStatus(response: ExtendedProfiles | undefined): ProfileStatus {
  const profiles = (response ?? []).filter((profile) => profile !== null);
  const isIncomplete = profiles.some(
    ({ userEpCompletionRate: rate }) =>
      rate?.__typename === 'PacUserEpCompletionRateResponse' &&
      isFullyLoaded(rate) &&
      rate.completionRate !== 100,
  );
  if (isIncomplete) return 'INCOMPLETE';
  const hasUnknownType = profiles.some(({ userEpCompletionRate: rate }) => isUnknownType(rate));
  if (hasUnknownType || !isFullyLoaded(profiles)) return 'UNKNOWN';
  return profiles.some(({ adCurrentRequest }) => adCurrentRequest) ? 'IN_PROGRESS' : 'VALIDATED';
}
