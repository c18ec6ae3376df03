import {
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useId,
  useRef,
  useState,
} from 'react';
import { Pressable, type PressableProps, View } from 'react-native';

import { PopOverPanel } from './PopOverPanel';
import { usePopOver } from './PopOverContext';
import type { Box } from './placePanel';

export interface PopOverProps {
  /** The anchor: an element with an `onPress` of its own, which still runs, or any picture. */
  children: ReactNode;
  content: ReactNode;
  /** In points; without it the panel is as wide as its anchor. */
  width?: number;
  verticalOffset?: number;
  horizontalOffset?: number;
  disabled?: boolean;
  onPopOverOpen?: () => void;
  /** The user closed the panel by pressing outside it. */
  onPopOverClose?: () => void;
  /** What screen readers call the anchor when it is a bare picture. */
  'aria-label'?: string;
}

type PressableElement = ReactElement<Pick<PressableProps, 'onPress' | 'aria-expanded'>>;

const isPressable = (node: ReactNode): node is PressableElement =>
  isValidElement<Pick<PressableProps, 'onPress'>>(node) && Boolean(node.props.onPress);

/** Opens a floating panel beside its anchor. */
export function PopOver({
  children,
  content,
  width,
  verticalOffset = 8,
  horizontalOffset = 0,
  disabled = false,
  onPopOverOpen,
  onPopOverClose,
  'aria-label': label,
}: PopOverProps) {
  const id = useId();
  const { openId, showPopOver, hidePopOver } = usePopOver();
  const anchorView = useRef<View>(null);
  const [anchor, setAnchor] = useState<Box>();
  const isOpen = openId === id;

  function open() {
    if (disabled) return;
    anchorView.current?.measureInWindow((x, y, anchorWidth, height) => {
      setAnchor({ x, y, width: anchorWidth, height });
      showPopOver(id);
      onPopOverOpen?.();
    });
  }

  return (
    <View ref={anchorView} collapsable={false}>
      {isPressable(children) ? (
        cloneElement(children, {
          'aria-expanded': isOpen,
          onPress(event) {
            children.props.onPress?.(event);
            open();
          },
        })
      ) : (
        <Pressable
          role="button"
          aria-label={label}
          aria-expanded={isOpen}
          disabled={disabled}
          hitSlop={10}
          onPress={open}
        >
          {children}
        </Pressable>
      )}
      {isOpen && anchor && (
        <PopOverPanel
          anchor={anchor}
          width={width ?? anchor.width}
          verticalOffset={verticalOffset}
          horizontalOffset={horizontalOffset}
          onRequestClose={() => {
            hidePopOver();
            onPopOverClose?.();
          }}
        >
          {content}
        </PopOverPanel>
      )}
    </View>
  );
}
