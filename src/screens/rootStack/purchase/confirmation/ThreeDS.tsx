import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { config } from '@/core/config';
import { useLocalization } from '@/core/localization';
import { WebView } from '@/platform/WebView';
import { GenericErrorComponent } from '@/shared/components';
import { View } from '@tivra-uikit';

import { LeavePurchase } from './LeavePurchase';
import { PurchasePending } from './PurchasePending';

interface ThreeDSProps {
  url: string;
  /** The bank has sent the user back to us. */
  onValidated: () => void;
}

/** The bank's own page, on which the user confirms the payment. */
export function ThreeDS({ url, onValidated }: ThreeDSProps) {
  const { i18n } = useLocalization();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  function mayOpen(address: string) {
    const isReturn = address.includes(config.payment.webDomain);
    if (isReturn) onValidated();
    return !isReturn;
  }

  if (state === 'failed') {
    return (
      <View flex={1}>
        <LeavePurchase />
        <GenericErrorComponent
          buttonLabel={i18n.t('genericErrorScreen.refetchButtonLabel')}
          onPress={() => setState('loading')}
        />
      </View>
    );
  }
  return (
    <View flex={1}>
      <WebView
        url={url}
        mayOpen={mayOpen}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && (
        <View backgroundColor="neutralBackgroundBase" style={StyleSheet.absoluteFill}>
          <PurchasePending text={i18n.t('purchaseConfirmationScreen.purchasePendingSecondary2')} />
        </View>
      )}
    </View>
  );
}
