import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { testIdPrefix } from '../../testIdPrefix';
import { BaseCard, type BaseCardProps } from './BaseCard';
import { fillWidth } from './fillWidth';
import { PressedContent } from './PressedContent';

export interface CardProps extends Omit<BaseCardProps, 'children' | 'style'> {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Card that dims while pressed. Without `onPress` it is a plain box. */
export function Card({ children, contentContainerStyle, ...rest }: CardProps) {
  const isPressable = Boolean(rest.onPress);
  return (
    <BaseCard
      testID={`${testIdPrefix}card`}
      {...fillWidth(rest)}
      overflow="hidden"
      role={isPressable ? 'button' : undefined}
      accessible={isPressable}
      tabIndex={isPressable ? undefined : -1}
      {...rest}
    >
      {({ pressed }) => (
        <PressedContent
          testID={`${testIdPrefix}card-animated-content`}
          isPressed={pressed}
          opacity={0.6}
          style={contentContainerStyle}
        >
          {children}
        </PressedContent>
      )}
    </BaseCard>
  );
}
