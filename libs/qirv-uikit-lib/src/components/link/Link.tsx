import { createBox } from '@shopify/restyle';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type PressableProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { getFontFamily, Text, View } from '../primitives';
import { LinkContext } from './LinkContext';

const Touchable = createBox<KitTheme, PressableProps>(ControlPressable);
const AnimatedText = Animated.createAnimatedComponent(Text);

/** Extends a line of text, about 20 points high, to a 44-point touch target. */
const HIT_SLOP = 12;

export interface LinkProps extends ComponentProps<typeof Touchable> {
  text: string;
  /** 'contact' is blue, 'action' has no underline. */
  type?: string;
  icon?: ReactNode;
  iconPosition?: 'before' | 'after';
  disable?: boolean;
}

export function Link({ text, type, icon, iconPosition, disable, ...rest }: LinkProps) {
  const { colors, fontSize } = useTheme();
  const isPressed = useSharedValue(false);
  const idleColor = type === 'contact' ? colors.blue900 : colors.grey800;
  const { grey300, grey700 } = colors;

  const color = useAnimatedStyle(() => {
    const target = disable ? grey300 : isPressed.get() ? grey700 : idleColor;
    return { color: withTiming(target, { duration: 500 }) };
  });

  return (
    <LinkContext value={{ iconPosition, disable }}>
      <Touchable
        role="link"
        testID={testId('link')}
        hitSlop={HIT_SLOP}
        {...rest}
        disabled={disable}
        onPressIn={() => isPressed.set(true)}
        onPressOut={() => isPressed.set(false)}
      >
        <View flexDirection="row" alignItems="center">
          {iconPosition === 'before' && icon}
          <AnimatedText
            {...getFontFamily('Inter', 'bold')}
            fontSize={fontSize.fontSize100}
            textDecorationLine={type === 'action' ? 'none' : 'underline'}
            style={[styles.text, iconPosition && styles[iconPosition], color]}
          >
            {text}
          </AnimatedText>
          {iconPosition === 'after' && icon}
        </View>
      </Touchable>
    </LinkContext>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, minWidth: 0 },
  before: { paddingLeft: 4 },
  after: { paddingRight: 4 },
});
