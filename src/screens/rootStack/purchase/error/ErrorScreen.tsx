import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { purchaseHandlerInfosVar } from '@/data/purchase';
import { GenericErrorComponent } from '@/shared/components';
import { PurchaseErrorType, type RootStackParams } from '@/shared/routes';

import { getReturnTarget } from './errorReturn';

const sections = {
  [PurchaseErrorType.GENERIC]: 'generic',
  [PurchaseErrorType.PAYMENT]: 'asyncPayment',
  [PurchaseErrorType.DOUBLE_BAG]: 'doubleBag',
  [PurchaseErrorType.ALREADY_BAG]: 'purchaseInProgress',
  [PurchaseErrorType.FUND_UNAVAILABLE]: 'fundUnavailable',
} as const;

/** Explains why a purchase failed. Where its button leads depends on the error. */
export function ErrorScreen() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'ErrorScreen'>>();
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const section = sections[params?.errorType ?? PurchaseErrorType.GENERIC] ?? sections.GENERIC;
  const mayHaveSucceeded = section === 'generic' || section === 'asyncPayment';

  const trackError = useEffectEvent(
    () => void track('purchaseError', { error_type: params?.errorType }),
  );
  useEffect(() => trackError(), []);

  function leave() {
    if (params?.callback) return params.callback();
    const target = getReturnTarget(params, purchaseHandlerInfosVar());
    switch (target.to) {
      case 'home':
        return navigation.popTo('HomeConnected');
      case 'purchases':
        return navigation.popTo('MyPurchases', target.params);
      case 'shop':
        return navigation.popTo('EndowmentStack', { screen: 'Shop', params: target.params });
    }
  }

  return (
    <GenericErrorComponent
      title={i18n.t(`purchaseErrorScreen.${section}.title`)}
      temp_boldContent={
        mayHaveSucceeded ? i18n.t(`purchaseErrorScreen.${section}.temp_boldContent`) : undefined
      }
      content={i18n.t(`purchaseErrorScreen.${section}.content`)}
      buttonLabel={i18n.t(`purchaseErrorScreen.${section}.returnButton`)}
      onPress={leave}
    />
  );
}
