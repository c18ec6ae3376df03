import { useQuery } from '@apollo/client/react';

import { CURRENT_USER } from '../session/currentUser';
import { isTopUpAvailable } from './allowLists';
import { getRemoteConfigJsonValue } from './remoteConfig';

/** What remote configuration says at this moment; a change of it does not draw the screen again. */
export function useRemoteConfigJsonValue() {
  // The values change outside of what the compiler can see.
  'use no memo';
  const { data } = useQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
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
