import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useAuth } from '@/core/session';
import { useAsyncPurchaseProvider } from '@/data/purchase';
import { LogoutModal } from '@/screens/rootStack/account/LogoutModal';
import { SigningOut } from '@/screens/rootStack/account/SigningOut';
import { purchaseSteps } from '@/screens/rootStack/purchase/routes';

type SignOutForLinkProps = { currentRouteName: string | undefined; onRefuse: () => void };

/**
 * Asks before a link signs the user out. Waits until the user has left the purchase flow and the
 * order has ended.
 */
export function SignOutForLink({ currentRouteName = '', onRefuse }: SignOutForLinkProps) {
  const { signOut } = useAuth();
  const { i18n } = useLocalization();
  const { purchasesInProgress } = useAsyncPurchaseProvider();
  const [isSigningOut, setIsSigningOut] = useState(false);

  const confirm = () => {
    setIsSigningOut(true);
    void signOut();
  };

  if (isSigningOut) return <SigningOut />;
  if (purchasesInProgress || currentRouteName in purchaseSteps) return null;
  return (
    <LogoutModal
      reason={i18n.t('account.logoutForLink')}
      onClose={onRefuse}
      onCancel={onRefuse}
      onConfirm={confirm}
      // Stay open if another link opens a screen beneath: the user hasn't answered yet.
      onLeave={() => undefined}
    />
  );
}
