import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';

import { fetchLatest } from '@/core/gateway';
import { withTimeout } from '@/core/withTimeout';
import {
  GET_SITUATION_BY_ID,
  subventionRequestHandlerInfosVar,
  type DetailedSituation,
} from '@/data/grants';

import { isKnown } from '../rules/amounts';
import { isRead } from '../rules/eligibility';
import { describeStart, getFirstStep } from '../rules/requestStart';

/** Timeout (ms) after which the check is skipped: the gateway validates the request anyway. */
const CHECK_TIMEOUT = 5000;

export function useRequestStart(situation: DetailedSituation, organizationId: string) {
  const client = useApolloClient();
  const navigation = useNavigation();

  return {
    /** Resets the request's state and opens its first step. */
    start: (roUuid?: string) => {
      const request = describeStart(situation, organizationId, roUuid);
      subventionRequestHandlerInfosVar(request);
      navigation.navigate('GestionStack', { screen: getFirstStep(request) });
    },

    /** Refetches the grant: another phone may have requested it. Falls back to the known state. */
    refetchGrant: async (): Promise<DetailedSituation> => {
      const variables = { perkId: situation.perk.id, organizationId };
      const response = fetchLatest(client, GET_SITUATION_BY_ID, variables).catch(() => undefined);
      const data = await withTimeout(response, CHECK_TIMEOUT, undefined);
      const now = data?.organization?.situation;
      return now && isRead(now) && isKnown(now) ? now : situation;
    },
  };
}
