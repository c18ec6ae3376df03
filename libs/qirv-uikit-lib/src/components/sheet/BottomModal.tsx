import { useRef, type ComponentProps, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Backdrop, ModalLayer, useModalKeys } from '@tivra-uikit/components/sheet';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { usePresence } from './usePresence';

export interface BottomModalProps {
  isVisible?: boolean;
  /** The user pressed outside the sheet, Escape or the back button. */
  onRequestClose?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Screen reader label. In browsers, defaults to the sheet's heading or first line. */
  'aria-label'?: string;
  children?: ReactNode;
}

/** A sheet that is controlled by `isVisible`. `BottomModalV2` is controlled by its ref. */
export function BottomModal({
  isVisible = false,
  onRequestClose = () => {},
  contentContainerStyle,
  'aria-label': label,
  children,
}: BottomModalProps) {
  const { isMounted, progress } = usePresence(isVisible);
  const dim = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(1 - progress.get()) * 100}%` }],
  }));

  if (!isMounted) return null;
  return (
    <ModalLayer onRequestClose={onRequestClose}>
      <Backdrop style={dim} onPress={onRequestClose} />
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.bottom}>
        <Panel label={label} onRequestClose={onRequestClose} style={[contentContainerStyle, slide]}>
          {children}
        </Panel>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

interface PanelProps {
  label?: string;
  onRequestClose: () => void;
  style: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

/** A separate component, so that `useModalKeys` is only active while the sheet is shown. */
function Panel({ label, onRequestClose, style, children }: PanelProps) {
  const { colors, spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const panel = useRef<ViewInstance>(null);
  useModalKeys(panel, onRequestClose);
  return (
    <Animated.View
      ref={panel}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={label}
      testID={testId('bottom-modal')}
      style={[
        styles.content,
        {
          backgroundColor: colors.white,
          paddingHorizontal: spacing.spacing200,
          paddingTop: spacing.spacing300,
          paddingBottom: Math.max(spacing.spacing100, bottom),
        },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bottom: { flex: 1, justifyContent: 'flex-end' },
  content: {
    justifyContent: 'flex-end',
    flexShrink: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
