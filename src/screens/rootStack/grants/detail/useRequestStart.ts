import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';

import { fetchLatest } from '@/core/gateway';
import { withTimeout } from '@/core/withTimeout';
import {
  GET_SITUATION_BY_ID,
  subventionRequestHandlerInfosVar,
  type DetailedSituation,
} from '@/data/grants';

import { hasCompleteData } from '../rules/amounts';
import { hasPerk } from '../rules/eligibility';
import { getFirstStep, getInitialRequest } from '../rules/requestStart';

/** Timeout (ms) after which the check is skipped: the gateway validates the request anyway. */
const CHECK_TIMEOUT = 5000;

export function useRequestStart(situation: DetailedSituation, organizationId: string) {
  const client = useApolloClient();
  const navigation = useNavigation();

  return {
    /** Resets the request's state and opens its first step. */
    startRequest: (roUuid?: string) => {
      const request = getInitialRequest(situation, organizationId, roUuid);
      subventionRequestHandlerInfosVar(request);
      navigation.navigate('GestionStack', { screen: getFirstStep(request) });
    },

    /** Another phone may have requested the grant. Returns `situation` if refetching it fails. */
    refetchGrant: async (): Promise<DetailedSituation> => {
      const variables = { perkId: situation.perk.id, organizationId };
      const response = fetchLatest(client, GET_SITUATION_BY_ID, variables).catch(() => undefined);
      const data = await withTimeout(response, CHECK_TIMEOUT, undefined);
      const latest = data?.organization?.situation;
      return latest && hasPerk(latest) && hasCompleteData(latest) ? latest : situation;
    },
  };
}
