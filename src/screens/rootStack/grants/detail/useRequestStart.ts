import { useNavigation } from '@react-navigation/native';

import { useSubventionRequestHandlerInfos, type DetailedSituation } from '@/data/grants';

import { describeStart, getFirstStep } from '../rules/requestStart';

/** Opens the first step of a request, with nothing left of an earlier one. */
export function useRequestStart(situation: DetailedSituation, organizationId: string) {
  const navigation = useNavigation();
  const { setSubventionRequestHandlerInfos, resetSubventionRequestHandlerInfos } =
    useSubventionRequestHandlerInfos();

  return (roUuid?: string) => {
    const start = describeStart(situation, organizationId, roUuid);
    resetSubventionRequestHandlerInfos();
    setSubventionRequestHandlerInfos(start);
    navigation.navigate('GestionStack', { screen: getFirstStep(start) });
  };
}
