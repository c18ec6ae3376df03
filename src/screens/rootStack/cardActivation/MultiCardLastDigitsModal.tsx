import type { ApolloClient } from '@apollo/client';
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';

import { sharp } from '@/assets';
import verso from '@/assets/images/multi-card-verso-digits.png';
import { activateMultiShopCard } from '@/data/purchasedCards';
import { useSend } from '@/shared/form';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { BottomSheetErrorActivationModal } from './BottomSheetErrorActivationModal';
import { isCodeRefused } from './foodCardPin';
import { MultiCardCodeForm } from './MultiCardCodeForm';
import type { CardActivationStackParams } from './params';

const picture = sharp(verso);

/** The second code; with both, the card is activated. */
export function MultiCardLastDigitsModal() {
  const navigation =
    useNavigation<
      NativeStackNavigationProp<CardActivationStackParams, 'MultiCardLastDigitsModal'>
    >();
  const { code, ...params } =
    useRoute<RouteProp<CardActivationStackParams, 'MultiCardLastDigitsModal'>>().params;
  const refusal = useRef<BottomModalV2Ref>(null);

  /** Gives nothing when the codes are not those of the card; any other failure is no fault of theirs. */
  async function activate(client: ApolloClient, lastDigits: string) {
    if (!params.item) return undefined;
    try {
      return await activateMultiShopCard(client, { card: params.item, token: code, lastDigits });
    } catch (error) {
      if (isCodeRefused(error)) return undefined;
      throw error;
    }
  }

  const { send } = useSend(activate, {
    onDone: (item) => {
      if (!item) return refusal.current?.present();
      // Nothing of what was entered is left to go back to.
      const routes = [{ name: 'CardActivationSuccess' as const, params: { ...params, item } }];
      navigation.reset({ index: 0, routes });
    },
  });

  function checkCodes() {
    refusal.current?.close();
    navigation.popTo('MultiCardActivationModal', { ...params, hasFailed: true });
  }

  return (
    <>
      <MultiCardCodeForm step="secondStep" length={4} picture={picture} onSubmit={send} />
      <BottomSheetErrorActivationModal ref={refusal} handleCTACallback={checkCodes} />
    </>
  );
}
