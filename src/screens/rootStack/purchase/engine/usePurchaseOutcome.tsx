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

import type { PurchaseEngine, PurchaseEvent } from './createPurchaseEngine';
import { isOrderOf } from '../summary/buildOrder';
import { describeOrder } from './describeOrder';
import { recordGoodDeal } from './goodDealShops';
import { updatePurchaseCounter } from './purchaseCounters';
import { idOf, type FailureStatus } from './purchase';
import { findPurchaseStep, leavePurchase, showFailure } from './purchaseRoutes';

const errorTypes: Partial<Record<FailureStatus, PurchaseErrorType>> = {
  [UpsellStatus.FAILED_PAYMENT]: PurchaseErrorType.PAYMENT,
  [UpsellStatus.FAILED_DOUBLE_BAG]: PurchaseErrorType.DOUBLE_BAG,
  [UpsellStatus.FAILED_ALREADY_BAG]: PurchaseErrorType.ALREADY_BAG,
  [UpsellStatus.FUND_UNAVAILABLE]: PurchaseErrorType.FUND_UNAVAILABLE,
};

const findShop = ({ purchaseRequest, discountRatio }: Order) => ({
  shopId: String(purchaseRequest.shopId),
  walletId: String(purchaseRequest.walletId),
  discountRatio,
});

/** Compares ids: ordering the same cards again is a different purchase. */
const isLastMade = (purchase: Order) =>
  purchaseHandlerInfosVar().purchaseRequest?.id === idOf(purchase);

/** The flow still shows this purchase: the confirmation screen, or the step that led to it. */
function isStillOpen(purchase: Order): boolean {
  const step = findPurchaseStep();
  if (step === 'SummaryTransaction' || step === 'CreditCardScreen')
    return isLastMade(purchase) && isOrderOf(purchase, purchaseHandlerInfosVar());
  return step === 'PurchaseConfirmationScreen';
}

type Surroundings = {
  userId?: string;
  /** The confirmation screen is focused: a failure opens the error page instead of a snackbar. */
  isWatched: () => boolean;
  countUnseenPurchase: () => void;
};

/** Tells the user, and analytics, how a purchase has ended. */
export function usePurchaseOutcome(
  engine: PurchaseEngine,
  { userId, isWatched, countUnseenPurchase }: Surroundings,
) {
  const client = useApolloClient();
  const { i18n } = useLocalization();
  const { message } = useNotificationsPush();
  const { showBottomSnackbar, hideBottomSnackbar, snackbars } = useContext(BottomSnackbarContext);

  /** Id of the failure snackbar, which is hidden when the next purchase starts. */
  const notice = useRef<number>(undefined);
  const hideNotice = () => {
    if (notice.current !== undefined) hideBottomSnackbar(notice.current);
    notice.current = undefined;
  };

  function succeed(purchase: Order) {
    recordGoodDeal(purchase, userId).catch((error) => console.warn('good deal error', error));
    const isPaidByCard = purchase.creditCardId !== undefined;
    void track(isPaidByCard ? 'checkoutComplete' : 'purchaseByDotationCompleted');
    const isBusy = snackbars.some(({ config }) => !config?.permanent);
    if (!isBusy || message) {
      const text = i18n.t('purchaseConfirmationScreen.snackbarMessageSuccess');
      showBottomSnackbar(text, SnackbarType.Success);
    }
    updatePurchaseCounter().catch((error) => console.warn('purchase counter error', error));
    countUnseenPurchase();
  }

  function fail(purchase: Order, status: FailureStatus) {
    // The gateway accepts each id only once, so a retry needs a new one.
    if (isLastMade(purchase)) setPurchaseInfos({ purchaseRequest: undefined });
    void track('checkoutError', { error_type: status });
    const errorType = errorTypes[status] ?? PurchaseErrorType.GENERIC;
    const showPage = () => showFailure({ errorType, shop: findShop(purchase) });
    if (isWatched()) return showPage();
    if (findPurchaseStep() === 'PurchaseConfirmationScreen') leavePurchase();

    notice.current = showBottomSnackbar(
      i18n.t('purchaseErrorSnackbar.title'),
      SnackbarType.Error,
      { permanent: false },
      null,
      <SnackbarAction
        testID="tivra-purchase-error-snackbar-cta"
        label={i18n.t('purchaseErrorSnackbar.CTALabel')}
        onPress={() => {
          showPage();
          hideNotice();
        }}
      />,
    );
  }

  const handle = useEffectEvent((event: PurchaseEvent) => {
    switch (event.type) {
      case 'started':
        return hideNotice();
      case 'delivered':
        return void track('orderCompleted', describeOrder(event.purchase));
      case 'celebrated':
        return isStillOpen(event.purchase) ? leavePurchase() : undefined;
      case 'ended': {
        const { purchase, status } = event;
        void refreshAmounts(client);
        return status === UpsellStatus.SUCCESS ? succeed(purchase) : fail(purchase, status);
      }
    }
  });

  useEffect(() => engine.listen((event) => handle(event)), [engine]);
}
