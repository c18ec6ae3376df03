import { Button, Text } from '@qirv-uikit';
import { Dim, ModalLayer, useModalKeys, useTheme } from '@tivra-uikit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';

import { useLocalization } from '@/core/localization';

const SWIPE = 60;

type LogoutModalProps = {
  /** Why it asks, where the user has not pressed "Log out". */
  reason?: string;
  onClose: () => void;
  onCancel: () => void;
  onConfirm: () => void;
  /** Another page opens beneath: then the question closes too, unless told otherwise. */
  onLeave?: () => void;
};

export function LogoutModal(props: LogoutModalProps) {
  return (
    <ModalLayer onRequestClose={props.onClose}>
      <GestureHandlerRootView style={styles.layer}>
        <Question {...props} />
      </GestureHandlerRootView>
    </ModalLayer>
  );
}

function Question({ reason, onClose, onCancel, onConfirm, onLeave }: LogoutModalProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const card = useRef<View>(null);
  useModalKeys(card, onClose, onLeave);
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .onEnd(({ translationX, translationY }) => {
      if (translationY > SWIPE || Math.abs(translationX) > SWIPE) onClose();
    });

  return (
    <>
      <Dim entering={FadeIn.duration(150)} onPress={onClose} />
      <GestureDetector gesture={swipe}>
        <Animated.View
          ref={card}
          role="dialog"
          aria-modal
          aria-label={i18n.t('account.logout')}
          entering={ZoomIn.duration(180)}
          style={[styles.card, { backgroundColor: colors.neutralBackgroundBase }]}
        >
          {reason && (
            <Text variant="bodyM1" textAlign="center">
              {reason}
            </Text>
          )}
          <Text variant="headingS" weight="medium" textAlign="center">
            {i18n.t('account.logoutModalDescription')}
          </Text>
          <View style={styles.buttons}>
            <Button
              type="tertiary"
              label={i18n.t('account.logoutModalCancelCTA')}
              testID="tivra-logout-modal-cancel"
              onPress={onCancel}
            />
            <Button
              label={i18n.t('account.logoutModalConfirmCTA')}
              testID="tivra-logout-modal-confirm"
              onPress={onConfirm}
            />
          </View>
        </Animated.View>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center' },
  card: { marginHorizontal: 16, padding: 20, paddingTop: 32, gap: 24, borderRadius: 24 },
  buttons: { gap: 8 },
});
