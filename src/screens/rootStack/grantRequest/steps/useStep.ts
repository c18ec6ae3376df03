import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import {
  subventionRequestHandlerInfosVar,
  useSubventionRequestHandlerInfos,
  type SubventionRequestHandlerInfos,
} from '@/data/grants';

import { getNextStep, type Step } from './steps';

type GestionParams =
  ReactNavigation.RootParamList['GestionStack'] extends NavigatorScreenParams<infer Params>
    ? Params
    : never;

/** Moves in the stack that the steps share with the grants. */
export const useGestionNavigation = () => useNavigation<NativeStackNavigationProp<GestionParams>>();

/** What a step reads of the request, and the way on with what it adds. */
export function useStep(step: Step) {
  const navigation = useGestionNavigation();
  const { subventionRequestHandlerInfos: request = {}, setSubventionRequestHandlerInfos } =
    useSubventionRequestHandlerInfos();

  function goOn(changes: SubventionRequestHandlerInfos) {
    setSubventionRequestHandlerInfos(changes);
    const next = getNextStep(step, subventionRequestHandlerInfosVar() ?? {});
    if (next) navigation.navigate(next);
  }

  return { request, goOn };
}
