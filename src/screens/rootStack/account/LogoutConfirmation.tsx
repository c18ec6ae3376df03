import { StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { BottomModal, Button, Text } from '@qirv-uikit';

type LogoutConfirmationProps = {
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
};

export function LogoutConfirmation({ isVisible, onCancel, onConfirm }: LogoutConfirmationProps) {
  const { i18n } = useLocalization();
  return (
    <BottomModal isVisible={isVisible} onRequestClose={onCancel}>
      <View style={styles.content}>
        <Text textAlign="center">{i18n.t('account.logoutModalDescription')}</Text>
        <Button
          testID="tivra-logout-modal-cancel"
          type="tertiary"
          label={i18n.t('account.logoutModalCancelCTA')}
          onPress={onCancel}
        />
        <Button
          testID="tivra-logout-modal-confirm"
          label={i18n.t('account.logoutModalConfirmCTA')}
          onPress={onConfirm}
        />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 24 } });
