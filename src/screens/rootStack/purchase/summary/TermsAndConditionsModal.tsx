import type { RefObject } from 'react';

import { config } from '@/core/config';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { useOpenLink } from '@/shared/hooks';
import { SideModal, type SideModalRef, Text, View } from '@tivra-uikit';

/** Lets the sheet start closing before the next screen opens. */
export const SHEET_CLOSING_TIME = 200;

interface TermsAndConditionsModalProps {
  bottomSheetModalRef: RefObject<SideModalRef | null>;
  onPrimaryPress?: () => void;
  onSecondaryPress?: () => void;
}

/** The last confirmation before money is spent, with a link to the terms. */
export function TermsAndConditionsModal({
  bottomSheetModalRef: sheet,
  onPrimaryPress,
  onSecondaryPress,
}: TermsAndConditionsModalProps) {
  const { i18n } = useLocalization();
  const [openLink] = useOpenLink();
  const { isOffline } = useAppFeatures().appFeatures;

  function closeAnd(next?: () => void) {
    sheet.current?.dismiss();
    next?.();
  }

  return (
    <SideModal
      ref={sheet}
      primaryLabel={i18n.t('purchaseConfirmationScreen.confirmCTA')}
      onPrimaryPress={() => closeAnd(onPrimaryPress)}
      isPrimaryDisabled={isOffline}
      secondaryLabel={i18n.t('purchaseConfirmationScreen.cancelCTA')}
      onSecondaryPress={() => closeAnd(onSecondaryPress)}
      content={
        <View alignItems="center" gap="100">
          <Text variant="displayLg">☝️</Text>
          <Text variant="titleMd" role="heading" textAlign="center">
            {i18n.t('purchaseConfirmationScreen.title')}
          </Text>
          <Text textAlign="center" color="neutralForegroundPowerful">
            {i18n.t('purchaseConfirmationScreen.content')}
            <Text
              role="link"
              textDecorationLine="underline"
              onPress={() => void openLink(config.legalUrls.TERM_OF_SERVICE)}
            >
              {i18n.t('purchaseConfirmationScreen.pressableContent')}
            </Text>
            .
          </Text>
        </View>
      }
    />
  );
}
