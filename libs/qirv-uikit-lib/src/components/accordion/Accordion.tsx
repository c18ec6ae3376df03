import { useEffect, useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { chevronDownIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View, type ViewProps } from '../primitives';
import { InertView } from '@tivra-uikit/components/primitives/InertView';

export interface AccordionProps extends Omit<ViewProps, 'style'> {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  secondaryLabel?: string;
  /** Each change closes an open accordion; true opens a closed one. */
  collapse?: boolean;
  /** The caret turns a quarter instead of a half. */
  halfCaretRotation?: boolean;
  /** The caret turns clockwise. */
  invertCaret?: boolean;
  accordionBorderStyle?: StyleProp<ViewStyle>;
  /** Replaces the labels. */
  leftComponent?: ReactNode;
  /** Rendered before the caret. */
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function Accordion({
  label,
  labelStyle,
  secondaryLabel,
  collapse = false,
  halfCaretRotation = false,
  invertCaret = false,
  accordionBorderStyle,
  leftComponent,
  rightComponent,
  style,
  headerStyle,
  onPress,
  children,
  ...rest
}: AccordionProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [lastCollapse, setLastCollapse] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  const contentHeight = useSharedValue(0);
  const progress = useSharedValue(0);
  const pressed = useDerivedValue(() => withTiming(isPressed ? 1 : 0, { duration: 100 }));

  if (collapse !== lastCollapse) {
    setLastCollapse(collapse);
    setIsOpen(!isOpen && collapse);
  }

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0));
  }, [progress, isOpen]);

  const { white, grey200 } = colors;
  const headerTint = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pressed.get(), [0, 1], [white, grey200]),
  }));
  const rotation = (invertCaret ? 1 : -1) * (halfCaretRotation ? 90 : 180);
  const caret = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * rotation}deg` }],
  }));
  const body = useAnimatedStyle(() => ({
    height: contentHeight.get() * progress.get() + 1,
    opacity: progress.get() < 1 ? 0 : withTiming(1),
  }));

  const toggle = () => {
    onPress?.();
    setIsOpen(!isOpen);
  };

  return (
    <View
      testID={testId('accordion')}
      width="100%"
      flexGrow={0}
      overflow="hidden"
      style={[accordionBorderStyle, style]}
      {...rest}
    >
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={styles.header}
      >
        <Animated.View style={[styles.headerRow, headerTint, headerStyle]}>
          {leftComponent ?? (
            <View flex={1} paddingRight="spacing200">
              <Text variant="bodyM1" weight="bold" numberOfLines={1} style={labelStyle}>
                {label}
              </Text>
              {!!secondaryLabel && (
                <Text variant="bodyS2" numberOfLines={1} color="grey600">
                  {secondaryLabel}
                </Text>
              )}
            </View>
          )}
          <View flexDirection="row" alignItems="center">
            {rightComponent}
            <Animated.View style={[styles.caret, caret]}>
              <Icon svg={chevronDownIcon} size={24} color={colors.grey500} />
            </Animated.View>
          </View>
        </Animated.View>
      </Pressable>
      <Animated.View style={body}>
        <InertView
          when={!isOpen}
          style={styles.content}
          onLayout={({ nativeEvent }) =>
            contentHeight.set(Math.max(contentHeight.get(), nativeEvent.layout.height))
          }
        >
          {children}
        </InertView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Inset the focus ring: the accordion clips its overflow.
  header: { zIndex: 1, overflow: 'hidden', outlineOffset: -2 },
  headerRow: {
    // Keep the header's focus ring on top.
    zIndex: -1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  caret: { marginLeft: 8 },
  content: { flexShrink: 0 },
});
