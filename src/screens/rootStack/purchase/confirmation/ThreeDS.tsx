import { config } from '@/core/config';
import { useLocalization } from '@/core/localization';
import { PaymentPage } from '@/shared/page';

import { isReturn } from './isReturn';
import { LeavePurchase } from './LeavePurchase';
import { PurchasePending } from './PurchasePending';

interface ThreeDSProps {
  url: string;
  /** Called when the bank redirects back to our site. */
  onValidated: () => void;
}

/** The bank's 3-D Secure page, where the user confirms the payment. */
export function ThreeDS({ url, onValidated }: ThreeDSProps) {
  const { i18n } = useLocalization();

  function shouldOpen(pageUrl: string, isMainFrame: boolean) {
    const hasReturned = isMainFrame && isReturn(pageUrl, config.payment.webDomain);
    if (hasReturned) onValidated();
    return !hasReturned;
  }

  return (
    <>
      <LeavePurchase />
      <PaymentPage
        url={url}
        shouldOpen={shouldOpen}
        cover={
          <PurchasePending text={i18n.t('purchaseConfirmationScreen.purchasePendingSecondary2')} />
        }
      />
    </>
  );
}
