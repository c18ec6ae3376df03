import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import {
  BottomModalV2,
  type BottomModalV2Props,
  type BottomModalV2Ref,
  Button,
  Text,
  Title,
} from '@qirv-uikit';

import { NotificationAnimation } from './NotificationAnimation';
import { NotificationModalHandle } from './NotificationModalHandle';
import { useNotificationCheck } from './useNotificationCheck';

interface NotificationModalProps extends Omit<BottomModalV2Props, 'children' | 'ref'> {
  ref: Ref<BottomModalV2Ref>;
  onRequestClose: () => void;
}

/**
 * Asks the user to allow notifications. Every way of closing it counts as "later", which has no
 * effect after an answer.
 */
export function NotificationModal({ onRequestClose, ...rest }: NotificationModalProps) {
  const { i18n } = useLocalization();
  const { setAskLater, setEnable } = useNotificationCheck();

  const postpone = async () => {
    await setAskLater();
    onRequestClose();
  };
  const enable = async () => {
    await setEnable();
    onRequestClose();
  };

  return (
    <BottomModalV2
      testId="tivra-notification-modal"
      accessibilityLabel={i18n.t('notificationModal.title')}
      snapPoints={['95%']}
      handleComponent={() => <NotificationModalHandle onPress={onRequestClose} />}
      onRequestClose={onRequestClose}
      onDismiss={() => void postpone()}
      contentContainerStyle={styles.content}
      {...rest}
    >
      <NotificationAnimation />
      <Title variant="headingXL" textAlign="center">
        {i18n.t('notificationModal.title')}
      </Title>
      <Text
        variant="bodyM1"
        color="grey600"
        textAlign="center"
        numberOfLines={5}
        maxFontSizeMultiplier={1.6}
        marginTop="spacing100"
      >
        {i18n.t('notificationModal.description')}
      </Text>
      <Button
        testID="tivra-notification-modal-authorize"
        marginTop="spacing300"
        label={i18n.t('notificationModal.ctaAuthorizeLabel')}
        onPress={() => void enable()}
      />
    </BottomModalV2>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
});
