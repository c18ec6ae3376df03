import { createBox, type BoxProps } from '@shopify/restyle';
import { useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { AccordionItemContext } from './AccordionItemContext';
import { AccordionItemLabel } from './AccordionItemLabel';

/** The height of a row. */
export const SIZE_STRICT_CHILDREN = 48;

const Touchable = Animated.createAnimatedComponent(createBox<KitTheme, PressableProps>(Pressable));

export interface AccordionItemProps
  extends
    BoxProps<KitTheme>,
    Omit<PressableProps, 'children' | 'onPress' | 'style' | keyof BoxProps<KitTheme>> {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  /** Replaces the label. */
  children?: ReactNode;
}

/** A pressable row in an accordion's body. */
export function AccordionItem({ label = '', onPress, children, ...rest }: AccordionItemProps) {
  const { colors } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const { grey100, white } = colors;
  const tint = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isPressed ? grey100 : white, { duration: 500 }),
  }));

  return (
    <AccordionItemContext value={{ label, onPress }}>
      <Touchable
        role="button"
        testID={testId('accordion-item')}
        width="100%"
        flexBasis={SIZE_STRICT_CHILDREN}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        style={[styles.row, tint]}
        onPress={onPress}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        {...rest}
      >
        {children ?? <AccordionItemLabel padding="spacing200">{label}</AccordionItemLabel>}
      </Touchable>
    </AccordionItemContext>
  );
}

const styles = StyleSheet.create({
  // Inset the focus ring: the accordion clips its overflow.
  row: { outlineOffset: -2 },
});
