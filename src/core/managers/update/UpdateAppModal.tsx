import { closeApp } from '@/platform/closeApp';
import { ModalLayer } from '@tivra-uikit';

import { UpdatePage } from './UpdatePage';

/** Covers the whole app. Android's back button leaves the app, nothing leads behind the page. */
export function UpdateAppModal({ showUpdateAppModal }: { showUpdateAppModal: boolean }) {
  if (!showUpdateAppModal) return null;
  return (
    <ModalLayer onRequestClose={closeApp}>
      <UpdatePage />
    </ModalLayer>
  );
}
