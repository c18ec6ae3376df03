import type { RefObject } from 'react';

import { share } from '@/assets/illustrations/share';
import { spend } from '@/assets/illustrations/spend';
import { useLocalization } from '@/core/localization';
import { ActionsSheetTitle, CardModalAction } from '@/shared/components';
import { BottomModalV2, type BottomModalV2Ref } from '@qirv-uikit';

type SharingAndSpendingModalProps = {
  ref: RefObject<BottomModalV2Ref | null>;
  /** Omit if the wallet is unknown. */
  onSpendPress?: () => void;
  /** Omit if the amount can't be shared. */
  onSharePress?: () => void;
};

/** Actions for a received amount. */
export function SharingAndSpendingModal({
  ref,
  onSpendPress,
  onSharePress,
}: SharingAndSpendingModalProps) {
  const { i18n } = useLocalization();
  const title = i18n.t('sharingAndSpendingModal.quickActions');
  return (
    <BottomModalV2
      ref={ref}
      accessibilityLabel={title}
      contentContainerStyle={{ gap: 16, paddingBottom: 24 }}
    >
      <ActionsSheetTitle
        title={title}
        closeTestID="tivra-uikit-sharing-and-spending-modal-close-button"
        onClose={() => ref.current?.dismiss()}
      />
      {onSpendPress && (
        <CardModalAction
          testID="tivra-uikit-sharing-and-spending-modal-spend-button"
          svg={spend}
          title={i18n.t('sharingAndSpendingModal.spendTitle')}
          description={i18n.t('sharingAndSpendingModal.spendDescription')}
          onPress={onSpendPress}
        />
      )}
      {onSharePress && (
        <CardModalAction
          testID="tivra-uikit-sharing-and-spending-modal-share-button"
          svg={share}
          title={i18n.t('sharingAndSpendingModal.shareTitle')}
          description={i18n.t('sharingAndSpendingModal.shareDescription')}
          onPress={onSharePress}
        />
      )}
    </BottomModalV2>
  );
}
