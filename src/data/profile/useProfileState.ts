import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';

import { PROFILE_STATE_INFORMATION } from './documents';
import { getProfileStatus } from './getProfileStatus';
import { useProfileHandlerInfos } from './profileHandlerInfos';

/** Keeps the app-wide profile status up to date while mounted. */
export function useProfileState() {
  const { setProfileHandlerInfos } = useProfileHandlerInfos();
  const { data, error, loading, refetch } = useCustomQuery(PROFILE_STATE_INFORMATION, {
    fetchPolicy: 'cache-and-network',
  });
  const profiles = data?.authenticatedUser?.extendedProfiles;

  useEffect(() => {
    setProfileHandlerInfos({ profileStatus: getProfileStatus(profiles) });
  }, [profiles, setProfileHandlerInfos]);

  useEffect(() => {
    if (error) console.warn('The profile status could not be read: ', error);
  }, [error]);

  return { loading, refetch, isLoaded: data !== undefined };
}
