import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useAuth } from '@/core/session';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { LogoutModal } from '@/screens/rootStack/account/LogoutModal';
import { SigningOut } from '@/screens/rootStack/account/SigningOut';
import { purchaseSteps } from '@/screens/rootStack/purchase/routes';

type LeaveForLinkProps = { currentRouteName: string | undefined; onRefuse: () => void };

/** Asks whether a link may sign the user out. It never comes between a user and a purchase. */
export function LeaveForLink({ currentRouteName = '', onRefuse }: LeaveForLinkProps) {
  const { signOut } = useAuth();
  const { i18n } = useLocalization();
  const { purchasesInProgress } = useAsyncPurchaseProvider();
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = () => {
    setIsLeaving(true);
    void signOut();
  };

  if (isLeaving) return <SigningOut />;
  if (purchasesInProgress || currentRouteName in purchaseSteps) return null;
  return (
    <LogoutModal
      reason={i18n.t('account.logoutForLink')}
      onClose={onRefuse}
      onCancel={onRefuse}
      onConfirm={leave}
      // Another link is no answer to it.
      onLeave={() => undefined}
    />
  );
}
