import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';

import { pickDensity } from '@/assets';
import verso from '@/assets/images/multi-card-verso-digits.png';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { BottomSheetErrorActivationModal } from './BottomSheetErrorActivationModal';
import { MultiCardCodeForm } from './MultiCardCodeForm';
import type { CardActivationStackParams } from './params';
import { useMultiCardActivation } from './useMultiCardActivation';

const picture = pickDensity(verso);

/** Asks for the second code, then activates the card. */
export function MultiCardLastDigitsModal() {
  const navigation =
    useNavigation<
      NativeStackNavigationProp<CardActivationStackParams, 'MultiCardLastDigitsModal'>
    >();
  const { code, ...params } =
    useRoute<RouteProp<CardActivationStackParams, 'MultiCardLastDigitsModal'>>().params;
  const errorSheet = useRef<BottomModalV2Ref>(null);

  const activate = useMultiCardActivation(params, () => errorSheet.current?.present());

  function returnToFirstStep() {
    errorSheet.current?.close();
    navigation.popTo('MultiCardActivationModal', { ...params, hasFailed: true });
  }

  return (
    <>
      <MultiCardCodeForm
        step="secondStep"
        length={4}
        picture={picture}
        onSubmit={(lastDigits) => activate({ token: code, lastDigits })}
      />
      <BottomSheetErrorActivationModal ref={errorSheet} handleCTACallback={returnToFirstStep} />
    </>
  );
}
