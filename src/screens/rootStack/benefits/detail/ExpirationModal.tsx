import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import { CardModalAction } from '@/shared/components';
import { bellIcon, BottomModalV2, calendarIcon, type BottomModalV2Ref } from '@qirv-uikit';

import { ActionsSheetTitle } from './ActionsSheetTitle';

type ExpirationModalProps = {
  ref: Ref<BottomModalV2Ref>;
  handleOnClose: () => void;
  onNotifyPress: () => void;
  onCalendarPress: () => void;
};

/** The ways to be reminded of the last day. */
export function ExpirationModal({
  ref,
  handleOnClose,
  onNotifyPress,
  onCalendarPress,
}: ExpirationModalProps) {
  const { i18n } = useLocalization();
  const { notificationsEnabled } = useAppFeatures().appFeatures;
  const title = i18n.t('expirationModal.title');
  return (
    <BottomModalV2
      ref={ref}
      accessibilityLabel={title}
      testId="tivra-uikit-tivra-distribution-expiration-modal"
      contentContainerStyle={{ gap: 16, paddingBottom: 24 }}
    >
      <ActionsSheetTitle title={title} onClose={handleOnClose} />
      {!notificationsEnabled && (
        <CardModalAction
          testID="tivra-distribution-expiration-modal-notify"
          svg={bellIcon}
          title={i18n.t('expirationModal.notifyTitle')}
          description={i18n.t('expirationModal.notifyDescription')}
          onPress={onNotifyPress}
        />
      )}
      <CardModalAction
        testID="tivra-distribution-expiration-modal-calendar"
        svg={calendarIcon}
        title={i18n.t('expirationModal.addEventTitle')}
        description={i18n.t('expirationModal.addEventDescription')}
        onPress={onCalendarPress}
      />
    </BottomModalV2>
  );
}
