import { createBox } from '@shopify/restyle';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { testIdPrefix } from '../../testIdPrefix';
import { type Theme, useTheme } from '../../theme';
import type { TransitionStyle } from '../motion/useTransition';
import { View, type ViewProps } from '../primitives';

const Box = createBox<Theme, Omit<ViewProps, 'style'> & { style?: TransitionStyle }>(Animated.View);

interface HeaderBoxProps extends Omit<ViewProps, 'style'> {
  divider: ReactNode;
  /** The parts of the header, from left to right. */
  row: ReactNode;
  style: readonly (StyleProp<ViewStyle> | CSSTransitionProperties)[];
}

/** Starts below the status bar. The children are rendered below the row. */
export function HeaderBox({ divider, row, style, children, ...rest }: HeaderBoxProps) {
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <Box
      testID={`${testIdPrefix}header`}
      minHeight={24}
      width="100%"
      paddingBottom="150"
      justifyContent="center"
      alignItems="center"
      {...rest}
      style={[{ paddingTop: top + spacing['200'] }, ...style]}
    >
      {divider}
      <View minHeight={25} width="100%" flexDirection="row" alignItems="center">
        {row}
      </View>
      {children}
    </Box>
  );
}
