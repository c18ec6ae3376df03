import { useQuery, useReactiveVar } from '@apollo/client/react';

import { useAuth } from '../session/AuthContext';
import { CURRENT_USER } from '../session/currentUser';
import { isTopUpAvailable } from './allowLists';
import { getRemoteConfigJsonValue, remoteConfigRevisionVar } from './remoteConfig';

/** The current values of remote configuration. */
export function useRemoteConfigJsonValue() {
  // The values change outside of React, where the compiler can't see it.
  'use no memo';
  useReactiveVar(remoteConfigRevisionVar);
  const { isSignout, loading } = useAuth();
  const { data } = useQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    skip: isSignout || loading,
  });
  const topUp = getRemoteConfigJsonValue('isTopUpActivate');

  return {
    topUpLimits: getRemoteConfigJsonValue('topUpLimits'),
    topUpFaqUrl: getRemoteConfigJsonValue('topUpFaqUrl')?.value,
    latestVersion: getRemoteConfigJsonValue('latestAppVersion')?.version,
    isTopUpAbTest: topUp?.abTest === true,
    isTopUpActivate: isTopUpAvailable(topUp, data?.authenticatedUser),
    apiHealthConfig: getRemoteConfigJsonValue('apiHealth'),
    authenticationFlow: getRemoteConfigJsonValue('authenticationFlow')?.value,
    partnershipFAQLink: getRemoteConfigJsonValue('partnershipFAQLink')?.url,
    partnershipCategories: getRemoteConfigJsonValue('partnershipCategories')?.categories,
    numberOfPurchaseToAskForFeedBack: getRemoteConfigJsonValue('numberOfPurchaseToAskForFeedBack')
      ?.value,
    numberOfPurchaseToRelaunchForFeedBack: getRemoteConfigJsonValue(
      'numberOfPurchaseToRelaunchForFeedBack',
    )?.value,
  };
}
