import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { TransitionView } from '../motion/TransitionView';

interface PressedContentProps {
  testID: string;
  isPressed: boolean;
  /** Opacity while pressed. */
  opacity: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Dims and shrinks a little while it is pressed. */
export function PressedContent({
  testID,
  isPressed,
  opacity,
  style,
  children,
}: PressedContentProps) {
  return (
    <TransitionView
      testID={testID}
      duration={200}
      properties={['opacity', 'transform']}
      style={[
        {
          width: '100%',
          opacity: isPressed ? opacity : 1,
          transform: [{ scale: isPressed ? 0.995 : 1 }],
        },
        style,
      ]}
    >
      {children}
    </TransitionView>
  );
}
