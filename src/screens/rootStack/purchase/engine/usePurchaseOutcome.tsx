import { useApolloClient } from '@apollo/client/react';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { refreshAmounts } from '@/data/amounts';
import { purchaseHandlerInfosVar, setPurchaseInfos, type Order } from '@/data/purchase';
import { UpsellStatus } from '@/data/purchase/UpsellStatus';
import { SnackbarAction } from '@/shared/components';
import { useNotificationsPush } from '@/shared/notifications';
import { PurchaseErrorType } from '@/shared/routes';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { isOrderOf } from '../summary/buildOrder';
import type { PurchaseEngine, PurchaseEvent } from './createPurchaseEngine';
import { describeOrder } from './describeOrder';
import { recordGoodDeal } from './goodDealShops';
import { updatePurchaseCounter } from './purchaseCounters';
import { getOrderId, type FailureStatus } from './purchase';
import { closePurchaseFlow, findPurchaseStep, showErrorScreen } from './purchaseRoutes';

const errorTypes: Partial<Record<FailureStatus, PurchaseErrorType>> = {
  [UpsellStatus.FAILED_PAYMENT]: PurchaseErrorType.PAYMENT,
  [UpsellStatus.FAILED_DOUBLE_BAG]: PurchaseErrorType.DOUBLE_BAG,
  [UpsellStatus.FAILED_ALREADY_BAG]: PurchaseErrorType.ALREADY_BAG,
  [UpsellStatus.FUND_UNAVAILABLE]: PurchaseErrorType.FUND_UNAVAILABLE,
};

const getShopParams = ({ purchaseRequest, discountRatio }: Order) => ({
  shopId: String(purchaseRequest.shopId),
  walletId: String(purchaseRequest.walletId),
  discountRatio,
});

/** Compares ids: ordering the same cards again is a different purchase. */
const isLatestRequest = (purchase: Order) =>
  purchaseHandlerInfosVar().purchaseRequest?.id === getOrderId(purchase);

/** The flow still shows this purchase: the confirmation screen, or the step that led to it. */
function isStillOpen(purchase: Order): boolean {
  const step = findPurchaseStep();
  if (step === 'SummaryTransaction' || step === 'CreditCardScreen')
    return isLatestRequest(purchase) && isOrderOf(purchase, purchaseHandlerInfosVar());
  return step === 'PurchaseConfirmationScreen';
}

type Options = {
  userId?: string;
  /** If so, a failure opens the error screen instead of a snackbar. */
  isConfirmationFocused: () => boolean;
  countUnseenPurchase: () => void;
};

/** Reports the outcome of a purchase to the user and to analytics. */
export function usePurchaseOutcome(
  engine: PurchaseEngine,
  { userId, isConfirmationFocused, countUnseenPurchase }: Options,
) {
  const client = useApolloClient();
  const { i18n } = useLocalization();
  const { message } = useNotificationsPush();
  const { showBottomSnackbar, hideBottomSnackbar, snackbars } = useContext(BottomSnackbarContext);

  /** Id of the failure snackbar, which is hidden when the next purchase starts. */
  const failureSnackbarId = useRef<number>(undefined);
  const hideFailureSnackbar = () => {
    if (failureSnackbarId.current !== undefined) hideBottomSnackbar(failureSnackbarId.current);
    failureSnackbarId.current = undefined;
  };

  function handleSuccess(purchase: Order) {
    recordGoodDeal(purchase, userId).catch((error) =>
      console.warn('The good deal could not be recorded: ', error),
    );
    const isPaidByCard = purchase.creditCardId !== undefined;
    void track(isPaidByCard ? 'checkoutComplete' : 'purchaseByDotationCompleted');
    const hasTemporarySnackbar = snackbars.some(({ config }) => !config?.permanent);
    if (!hasTemporarySnackbar || message) {
      const text = i18n.t('purchaseConfirmationScreen.snackbarMessageSuccess');
      showBottomSnackbar(text, SnackbarType.Success);
    }
    updatePurchaseCounter().catch((error) => console.warn('purchase counter error', error));
    countUnseenPurchase();
  }

  function handleFailure(purchase: Order, status: FailureStatus) {
    // The gateway accepts each id only once, so a retry needs a new one.
    if (isLatestRequest(purchase)) setPurchaseInfos({ purchaseRequest: undefined });
    void track('checkoutError', { error_type: status });
    const errorType = errorTypes[status] ?? PurchaseErrorType.GENERIC;
    const openErrorScreen = () => showErrorScreen({ errorType, shop: getShopParams(purchase) });
    if (isConfirmationFocused()) return openErrorScreen();
    if (findPurchaseStep() === 'PurchaseConfirmationScreen') closePurchaseFlow();

    failureSnackbarId.current = showBottomSnackbar(
      i18n.t('purchaseErrorSnackbar.title'),
      SnackbarType.Error,
      { permanent: false },
      null,
      <SnackbarAction
        testID="tivra-purchase-error-snackbar-cta"
        label={i18n.t('purchaseErrorSnackbar.CTALabel')}
        onPress={() => {
          openErrorScreen();
          hideFailureSnackbar();
        }}
      />,
    );
  }

  const handleEvent = useEffectEvent((event: PurchaseEvent) => {
    switch (event.type) {
      case 'started':
        return hideFailureSnackbar();
      case 'delivered':
        return void track('orderCompleted', describeOrder(event.purchase));
      case 'successShown':
        return isStillOpen(event.purchase) ? closePurchaseFlow() : undefined;
      case 'ended': {
        const { purchase, status } = event;
        void refreshAmounts(client);
        return status === UpsellStatus.SUCCESS
          ? handleSuccess(purchase)
          : handleFailure(purchase, status);
      }
    }
  });

  useEffect(() => engine.listen((event) => handleEvent(event)), [engine]);
}
