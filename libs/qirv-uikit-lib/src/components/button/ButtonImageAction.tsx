import { createBox } from '@shopify/restyle';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { TouchReach } from '../touch/TouchReach';

// On phones it takes its role from `accessibilityRole` alone.
const Touchable = createBox<KitTheme, TouchableOpacityProps>(TouchableOpacity);

const REACH = 11;

export interface ButtonImageActionProps extends ComponentProps<typeof Touchable> {
  children?: ReactNode;
}

/** A small round button that lies on a picture. */
export function ButtonImageAction({ children, style, ...rest }: ButtonImageActionProps) {
  const { borders, spacing } = useTheme();
  return (
    <Touchable
      accessibilityRole="button"
      testID={testId('button-image-action')}
      hitSlop={REACH}
      width={spacing.spacing300}
      height={spacing.spacing300}
      borderRadius="radii1000"
      borderWidth={borders.borderRegular}
      borderColor="white"
      alignItems="center"
      justifyContent="center"
      {...rest}
      style={[styles.veil, style]}
    >
      <TouchReach by={REACH} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.6)' },
});
