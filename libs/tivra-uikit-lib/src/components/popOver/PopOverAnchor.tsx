import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { PressableProps } from 'react-native';

import { ControlPressable } from '../fields/ControlPressable';

interface PopOverAnchorProps {
  children: ReactNode;
  label?: string;
  isOpen: boolean;
  disabled: boolean;
  onPress: () => void;
}

type PressableElement = ReactElement<Pick<PressableProps, 'onPress' | 'aria-expanded'>>;

const isPressable = (node: ReactNode): node is PressableElement =>
  isValidElement<Pick<PressableProps, 'onPress'>>(node) && Boolean(node.props.onPress);

/** Extends the `onPress` of a pressable child, and wraps any other in a button. */
export function PopOverAnchor({ children, label, isOpen, disabled, onPress }: PopOverAnchorProps) {
  if (isPressable(children)) {
    return cloneElement(children, {
      'aria-expanded': isOpen,
      onPress: (event) => {
        children.props.onPress?.(event);
        onPress();
      },
    });
  }
  return (
    <ControlPressable
      role="button"
      aria-label={label}
      aria-expanded={isOpen}
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
    >
      {children}
    </ControlPressable>
  );
}
