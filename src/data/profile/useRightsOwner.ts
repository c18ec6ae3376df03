import { useEffect } from 'react';

import { useCustomQuery } from '@/core/gateway';

import { GET_ALL_RIGHTS_OWNER } from './documents';
import { useProfileHandlerInfos } from './profileHandlerInfos';
import { toOrganization } from './rightsOwners';

/** Keeps the app-wide record of the user's family up to date while mounted. */
export function useRightsOwner() {
  const { setProfileHandlerInfos } = useProfileHandlerInfos();
  const { data, error, loading, refetch } = useCustomQuery(GET_ALL_RIGHTS_OWNER, {
    fetchPolicy: 'cache-and-network',
  });
  const profiles = data?.authenticatedUser?.extendedProfiles;

  useEffect(() => {
    const organizations = (profiles ?? [])
      .filter((profile) => profile !== null)
      .map(toOrganization);
    setProfileHandlerInfos({ organizations });
  }, [profiles, setProfileHandlerInfos]);

  const isRightsOwnersEnable = profiles?.some((profile) => {
    const configuration = profile?.orga?.extendedProfile?.rightsOwnerConf;
    return configuration?.childActivated || configuration?.partnerActivated;
  });
  return { data, isRightsOwnersEnable, loadingRightsOwnerData: loading, error, refetch };
}
