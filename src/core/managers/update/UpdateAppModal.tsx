import { closeApp } from '@/platform/closeApp';
import { ModalLayer } from '@tivra-uikit';

import { UpdatePage } from './UpdatePage';

/** Covers the whole app and can't be dismissed: Android's back button closes the app. */
export function UpdateAppModal({ showUpdateAppModal }: { showUpdateAppModal: boolean }) {
  if (!showUpdateAppModal) return null;
  return (
    <ModalLayer onRequestClose={closeApp}>
      <UpdatePage />
    </ModalLayer>
  );
}
