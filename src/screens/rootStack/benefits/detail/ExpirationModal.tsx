import type { Ref } from 'react';

import { dayInCalendar } from '@/assets/illustrations/dayInCalendar';
import { reminder } from '@/assets/illustrations/reminder';
import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { ActionsSheetTitle, CardModalAction } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref } from '@qirv-uikit';

type ExpirationModalProps = {
  ref: Ref<BottomModalV2Ref>;
  handleOnClose: () => void;
  onNotifyPress: () => void;
  onCalendarPress: () => void;
};

/** Offers reminders of an amount's expiry date. */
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
      <ActionsSheetTitle
        title={title}
        closeTestID="tivra-distribution-expiration-modal-close"
        onClose={handleOnClose}
      />
      {!notificationsEnabled && (
        <CardModalAction
          testID="tivra-distribution-expiration-modal-notify"
          svg={reminder}
          title={i18n.t('expirationModal.notifyTitle')}
          description={i18n.t('expirationModal.notifyDescription')}
          onPress={onNotifyPress}
        />
      )}
      <CardModalAction
        testID="tivra-distribution-expiration-modal-calendar"
        svg={dayInCalendar}
        title={i18n.t('expirationModal.addEventTitle')}
        description={i18n.t('expirationModal.addEventDescription')}
        onPress={onCalendarPress}
      />
    </BottomModalV2>
  );
}
