import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import {
  subventionRequestHandlerInfosVar,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';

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

/** What a step reads of its request, and the way on with what it adds. */
export function useStep(step: Step) {
  const navigation = useGestionNavigation();
  const request = useOwnRequest();

  function goOn(changes: SubventionRequestHandlerInfos) {
    const changed = { ...request, ...changes };
    subventionRequestHandlerInfosVar(changed);
    const next = getNextStep(step, changed);
    if (next) navigation.navigate(next);
  }

  return { request, goOn };
}
