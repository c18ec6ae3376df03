import { createBox } from '@shopify/restyle';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';

const Touchable = createBox<KitTheme, PressableProps>(ControlPressable);

export interface ButtonImageActionProps extends Omit<ComponentProps<typeof Touchable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Small round button for use on top of an image. */
export function ButtonImageAction({ children, style, ...rest }: ButtonImageActionProps) {
  const { borders, spacing } = useTheme();
  return (
    <Touchable
      role="button"
      testID={testId('button-image-action')}
      hitSlop={11}
      width={spacing.spacing300}
      height={spacing.spacing300}
      borderRadius="radii1000"
      borderWidth={borders.borderRegular}
      borderColor="white"
      alignItems="center"
      justifyContent="center"
      {...rest}
      style={({ pressed }) => [styles.veil, style, pressed && styles.pressed]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.6)' },
  pressed: { opacity: 0.6 },
});
