import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import {
  findTickets,
  findUsed,
  GET_SITUATION_BY_ID,
  subventionRequestHandlerInfosVar,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';
import { isPositive, sub, sum, type Money } from '@/shared/format';

import { getNextStep, type Step } from './steps';

type GestionParams =
  ReactNavigation.RootParamList['GestionStack'] extends NavigatorScreenParams<infer Params>
    ? Params
    : never;

/** Moves in the stack that the steps share with the grants. */
export const useGestionNavigation = () => useNavigation<NativeStackNavigationProp<GestionParams>>();

/**
 * The request that a step belongs to, as it was when the step opened: while it lies beneath other
 * screens, another request may be made.
 */
export function useOwnRequest(): SubventionRequestHandlerInfos {
  const [request] = useState(() => subventionRequestHandlerInfosVar() ?? {});
  return request;
}

const euros = (value: number): Money => ({ value: String(value), currency: 'EUR' });

/** The same with what is left now: others may have been sent meanwhile, also from another phone. */
function useCurrentRequest(request: SubventionRequestHandlerInfos): SubventionRequestHandlerInfos {
  const { amount, orgaUuid = '', perkUuid = '', roUuid, used: usedBefore } = request;
  const { data } = useCustomQuery(GET_SITUATION_BY_ID, {
    variables: { perkId: perkUuid, organizationId: orgaUuid },
    skip: !perkUuid,
  });
  const grant = data?.organization?.situation;
  const used = findUsed(grant, roUuid);
  if (!grant || !amount || used === undefined || usedBefore === undefined) return request;
  const left = sub(sum(amount, euros(usedBefore)), euros(used));
  return {
    ...request,
    amount: left && isPositive(left) ? left : euros(0),
    used,
    remainingAmountValue: findTickets(grant, roUuid),
    remainingStock: grant.perk.remainingStock,
  };
}

/** What a step reads of its request, and the way on with what it adds. */
export function useStep(step: Step) {
  const navigation = useGestionNavigation();
  const request = useCurrentRequest(useOwnRequest());

  function goOn(changes: SubventionRequestHandlerInfos) {
    const changed = { ...request, ...changes };
    subventionRequestHandlerInfosVar(changed);
    const next = getNextStep(step, changed);
    if (next) navigation.navigate(next);
  }

  return { request, goOn };
}
