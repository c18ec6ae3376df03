import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useLocalization } from '@/core/localization';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { SnackbarAction } from '@/shared/components';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Explains the missing purchase button while an order is in progress. Errors take precedence. */
export function usePurchaseInProgressNotice(isBuyable: boolean) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { purchasesInProgress, confirmPayment } = useAsyncPurchaseProvider();
  const { showBottomSnackbar, hideBottomSnackbar, snackbars } = useContext(BottomSnackbarContext);
  const isErrorShown = snackbars.some(({ type }) => type === SnackbarType.Error);
  const shouldShow = useIsFocused() && isBuyable && purchasesInProgress && !isErrorShown;

  const needsConfirmation = confirmPayment !== undefined;

  const showNotice = useEffectEvent(() =>
    showBottomSnackbar(
      i18n.t(
        confirmPayment
          ? 'shop.paymentToConfirmSnackbarLabel'
          : 'shop.purchaseInProgressSnackbarLabel',
      ),
      SnackbarType.Info,
      { spacingFromBottom: spacing.spacing300, permanent: true },
      null,
      confirmPayment ? (
        <SnackbarAction
          testID="tivra-confirm-payment"
          label={i18n.t('purchaseConfirmationScreen.confirmCTA')}
          onPress={confirmPayment}
        />
      ) : (
        <></>
      ),
    ),
  );

  useEffect(() => {
    if (!shouldShow) return;
    const snackbarId = showNotice();
    return () => hideBottomSnackbar(snackbarId);
  }, [shouldShow, needsConfirmation, hideBottomSnackbar]);
}
