import { createBox, type BoxProps } from '@shopify/restyle';
import { useContext, useState } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View } from '../primitives';

const Touchable = createBox<KitTheme, PressableProps>(Pressable);

export interface SubHeaderItemProps
  extends
    BoxProps<KitTheme>,
    Omit<PressableProps, 'children' | 'style' | keyof BoxProps<KitTheme>> {
  label: string;
  /** An SVG document, drawn before the label. */
  icon?: string;
  /** A dot in the brand's colour after the label. */
  promote?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One pressable cell of a `SubHeader`. */
export function SubHeaderItem({ label, icon, promote = false, ...rest }: SubHeaderItemProps) {
  const { attention } = useContext(ControlLabelsContext);
  const { colors, fontSize, lineHeight, spacing } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const { grey100, grey300 } = colors;
  const tint = useAnimatedStyle(() => ({
    backgroundColor: withTiming(isPressed ? grey300 : grey100, { duration: 500 }),
  }));

  return (
    <Touchable
      role="button"
      testID={testId('subheader-item')}
      flex={1}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      {...rest}
    >
      <Animated.View style={[styles.cell, tint]}>
        {icon && <Icon svg={icon} size={24} color={colors.grey500} marginRight="spacing50" />}
        <Text
          textAlign="center"
          color="grey800"
          fontSize={fontSize.fontSize85}
          lineHeight={lineHeight.lineHeight100}
          weight="medium"
        >
          {label}
        </Text>
        {promote && (
          <View
            role="img"
            aria-label={attention}
            width={spacing.spacing50}
            height={spacing.spacing50}
            marginLeft="spacing50"
            top={spacing.spacing50}
            alignSelf="flex-start"
            borderRadius="radii100"
            backgroundColor="brand"
          />
        )}
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
  },
});
