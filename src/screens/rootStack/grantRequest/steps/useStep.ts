import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import {
  GET_SITUATION_BY_ID,
  getTicketAllowance,
  getUsedAmount,
  subventionRequestHandlerInfosVar,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';
import { isPositive, sub, sum, type Money } from '@/shared/format';

import { getNextStep, type Step } from './steps';

type GestionParams =
  ReactNavigation.RootParamList['GestionStack'] extends NavigatorScreenParams<infer Params>
    ? Params
    : never;

/** Navigation in the stack that the steps share with the grants. */
export const useGestionNavigation = () => useNavigation<NativeStackNavigationProp<GestionParams>>();

/**
 * A snapshot of the request from when the step was opened: while the step is beneath other screens,
 * the shared record may hold another request.
 */
export function useRequestSnapshot(): SubventionRequestHandlerInfos {
  const [request] = useState(() => subventionRequestHandlerInfosVar() ?? {});
  return request;
}

const euros = (value: number): Money => ({ value: String(value), currency: 'EUR' });

/** Updates the remaining amounts: other requests may have been sent since, on any phone. */
function useCurrentRequest(request: SubventionRequestHandlerInfos): SubventionRequestHandlerInfos {
  const { amount, orgaUuid = '', perkUuid = '', roUuid, used: usedBefore } = request;
  const { data } = useCustomQuery(GET_SITUATION_BY_ID, {
    variables: { perkId: perkUuid, organizationId: orgaUuid },
    skip: !perkUuid,
  });
  const grant = data?.organization?.situation;
  const used = getUsedAmount(grant, roUuid);
  if (!grant || !amount || used === undefined || usedBefore === undefined) return request;
  const remaining = sub(sum(amount, euros(usedBefore)), euros(used));
  return {
    ...request,
    amount: remaining && isPositive(remaining) ? remaining : euros(0),
    used,
    remainingAmountValue: getTicketAllowance(grant, roUuid),
    remainingStock: grant.perk.remainingStock,
  };
}

/** The step's request, and `goToNextStep`, which saves the step's input and opens the next one. */
export function useStep(step: Step) {
  const navigation = useGestionNavigation();
  const request = useCurrentRequest(useRequestSnapshot());

  function goToNextStep(changes: SubventionRequestHandlerInfos) {
    const updated = { ...request, ...changes };
    subventionRequestHandlerInfosVar(updated);
    const next = getNextStep(step, updated);
    if (next) navigation.navigate(next);
  }

  return { request, goToNextStep };
}
