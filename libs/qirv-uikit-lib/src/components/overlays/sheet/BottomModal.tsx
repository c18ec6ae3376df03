import { useContext, useRef, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { testId } from '../../../testId';
import { useTheme } from '../../../theme';
import { ControlLabelsContext } from '../ControlLabelsContext';
import { ModalLayer } from './ModalLayer';
import type { ModalLayerProps } from './ModalLayer.types';
import { useModalKeys } from './useModalKeys';
import { usePresence } from './usePresence';

export interface BottomModalProps extends Partial<Omit<ModalLayerProps, 'children'>> {
  isVisible?: boolean;
  /** The user pressed outside the panel, or the key that goes back. */
  onRequestClose?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A panel on the bottom edge, shown exactly while its caller says so. */
export function BottomModal({
  isVisible = false,
  onRequestClose = () => {},
  contentContainerStyle,
  children,
  ...rest
}: BottomModalProps) {
  const { isPresent, progress } = usePresence(isVisible);
  const { close } = useContext(ControlLabelsContext);
  const dim = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(1 - progress.get()) * 100}%` }],
  }));

  if (!isPresent) return null;
  return (
    <ModalLayer onRequestClose={onRequestClose} {...rest}>
      <Animated.View style={[styles.backdrop, dim]}>
        <Pressable
          role="button"
          aria-label={close}
          tabIndex={-1}
          onPress={onRequestClose}
          style={styles.fill}
        />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.bottom}>
        <Animated.View style={[styles.panel, slide]}>
          <Panel onRequestClose={onRequestClose} style={contentContainerStyle}>
            {children}
          </Panel>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

interface PanelProps {
  onRequestClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Panel({ onRequestClose, style, children }: PanelProps) {
  const { colors, spacing } = useTheme();
  const panel = useRef<View>(null);
  useModalKeys(panel, onRequestClose);
  return (
    <View
      ref={panel}
      role="dialog"
      aria-modal
      testID={testId('bottom-modal')}
      style={[
        styles.content,
        {
          backgroundColor: colors.white,
          paddingHorizontal: spacing.spacing200,
          paddingTop: spacing.spacing300,
          paddingBottom: spacing.spacing100,
        },
        style,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  bottom: { flex: 1, justifyContent: 'flex-end' },
  panel: { maxHeight: '100%', flexShrink: 1 },
  content: { justifyContent: 'flex-end', flexShrink: 1 },
});
