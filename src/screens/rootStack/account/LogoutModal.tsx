import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { Button, Text } from '@qirv-uikit';
import { Backdrop, ModalLayer, useModalKeys, useTheme } from '@tivra-uikit';

const SWIPE_DISTANCE = 60;

type LogoutModalProps = {
  /** Explains the question if the user hasn't pressed "Log out" themselves. */
  reason?: string;
  onClose: () => void;
  onCancel: () => void;
  onConfirm: () => void;
  /** Called when another page opens beneath. Defaults to `onClose`. */
  onLeave?: () => void;
};

export function LogoutModal(props: LogoutModalProps) {
  return (
    <ModalLayer onRequestClose={props.onClose}>
      <GestureHandlerRootView style={styles.layer}>
        <LogoutDialog {...props} />
      </GestureHandlerRootView>
    </ModalLayer>
  );
}

function LogoutDialog({ reason, onClose, onCancel, onConfirm, onLeave }: LogoutModalProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const card = useRef<ViewInstance>(null);
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  useModalKeys(card, onClose, onLeave);
  const swipe = Gesture.Pan()
    // With large text the card can be taller than the screen: the gesture then scrolls it.
    .enabled(contentHeight <= Math.ceil(visibleHeight))
    .runOnJS(true)
    .onEnd(({ translationX, translationY }) => {
      if (translationY > SWIPE_DISTANCE || Math.abs(translationX) > SWIPE_DISTANCE) onClose();
    });

  return (
    <>
      <Backdrop entering={FadeIn.duration(150)} onPress={onClose} />
      <GestureDetector gesture={swipe}>
        <Animated.View
          ref={card}
          role="dialog"
          aria-modal
          aria-label={i18n.t('account.logout')}
          entering={ZoomIn.duration(180)}
          style={[
            styles.card,
            {
              marginVertical: Math.max(top, bottom, 16),
              backgroundColor: colors.neutralBackgroundBase,
            },
          ]}
        >
          <ScrollView
            alwaysBounceVertical={false}
            onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
            onContentSizeChange={(_width, height) => setContentHeight(height)}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            {reason && (
              <Text variant="bodyM1" textAlign="center">
                {reason}
              </Text>
            )}
            <Text variant="headingM" weight="semi-bold" textAlign="center">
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
          </ScrollView>
        </Animated.View>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center' },
  card: { flexShrink: 1, marginHorizontal: 16, borderRadius: 24, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 20, paddingTop: 32, gap: 24 },
  buttons: { gap: 8 },
});
