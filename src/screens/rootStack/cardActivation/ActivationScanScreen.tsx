import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { use, useEffect } from 'react';

import { CardScanScreen, getLastFourDigitsOfCardNumber } from '@/shared/cardScan';
import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';

import { CardActivationStackContext } from './CardActivationStackContext';
import type { CardActivationStackParams } from './params';

/** Scans the codes of the card to activate. */
export function ActivationScanScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationStackParams>>();
  const { params } = useRoute<RouteProp<CardActivationStackParams, 'CardScan'>>();
  const { setIsFromScan } = use(CardActivationStackContext);
  useEffect(() => setIsFromScan(true), [setIsFromScan]);

  function openMealCard(cardNumber?: string) {
    navigation.replace('FoodCardActivationModal', {
      ...params,
      cardShowPinFlow: CardShowPinFlow.Food_Activate_Card,
      cardInformation: { ...params.cardInformation, cardNumber },
    });
  }

  function openNextScreen(code: string, lines: readonly string[]) {
    if (params.cardType !== PhysicalCardType.Multi) return openMealCard(code);
    const lastDigits = getLastFourDigitsOfCardNumber(lines);
    navigation.replace('MultiCardActivationScannedDataModal', { ...params, code, lastDigits });
  }

  function enterCode() {
    if (params.cardType !== PhysicalCardType.Multi) return openMealCard();
    navigation.replace('MultiCardActivationModal', params);
  }

  return (
    <CardScanScreen cardType={params.cardType} onFound={openNextScreen} onManual={enterCode} />
  );
}
