import type { Ref } from 'react';

import { useLocalization } from '@/core/localization';
import { CloseButton } from '@/shared/components';
import { BottomModalV2, Button, Text, type BottomModalV2Ref } from '@qirv-uikit';

interface LockUnlockModalProps {
  ref: Ref<BottomModalV2Ref>;
  isLocked: boolean;
  loading: boolean;
  handleLockUnlock: () => void;
  /** Called by the close button. */
  handleIcon: () => void;
}

/** Explains what locking or unlocking does, and asks for confirmation. */
export function LockUnlockModal({
  ref,
  isLocked,
  loading,
  handleLockUnlock,
  handleIcon,
}: LockUnlockModalProps) {
  const { i18n } = useLocalization();
  const title = i18n.t(`foodCardScreen.lockUnlockModal.${isLocked ? 'titleUnlock' : 'titleLock'}`);
  const description = isLocked ? 'descriptionUnlock' : 'descriptionLock';
  return (
    <BottomModalV2 ref={ref} accessibilityLabel={title}>
      <CloseButton onPressClose={handleIcon} />
      <Text
        role="heading"
        variant="headingS"
        weight="bold"
        color="grey800"
        marginBottom="spacing200"
      >
        {title}
      </Text>
      <Text variant="bodyM1" color="grey700" marginBottom="spacing500">
        {i18n.t(`foodCardScreen.lockUnlockModal.${description}`)}
      </Text>
      <Button
        label={i18n.t('foodCardScreen.lockUnlockModal.labelCTA')}
        isLoading={loading}
        onPress={handleLockUnlock}
      />
    </BottomModalV2>
  );
}
