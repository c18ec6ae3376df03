import { useEffect, useRef, type ReactNode } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER, useAuth } from '@/core/session';
import { useAppFeatures } from '@/core/state';
import type { BottomModalV2Ref } from '@qirv-uikit';

import { Deferred } from '../Deferred';
import { NotificationModal } from './NotificationModal';

/** Asks the signed-in user to allow notifications when a prompt is due. */
export function NotificationCheckProvider({ children }: { children: ReactNode }) {
  return (
    <>
      <Deferred>
        <NotificationCheck />
      </Deferred>
      {children}
    </>
  );
}

function NotificationCheck() {
  const sheet = useRef<BottomModalV2Ref>(null);
  const { isSignout } = useAuth();
  const { notificationModal } = useAppFeatures().appFeatures;
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first', skip: isSignout });
  const userId = isSignout ? undefined : data?.authenticatedUser?.id;

  useEffect(() => {
    if (userId && notificationModal) sheet.current?.present();
    else sheet.current?.close();
  }, [userId, notificationModal]);

  return <NotificationModal ref={sheet} onRequestClose={() => sheet.current?.dismiss()} />;
}
