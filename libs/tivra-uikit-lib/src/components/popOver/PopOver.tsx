import { type ReactNode, useId, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';

import { useFontScale } from '../../utils/largerText';
import { PopOverAnchor } from './PopOverAnchor';
import { PopOverPanel } from './PopOverPanel';
import { usePopOver } from './PopOverContext';
import type { Box } from './placePanel';

export interface PopOverProps {
  /** The anchor. If it has its own `onPress`, that is called as well. */
  children: ReactNode;
  content: ReactNode;
  /** In points, scaled with the text size. Defaults to the anchor's width. */
  width?: number;
  verticalOffset?: number;
  horizontalOffset?: number;
  disabled?: boolean;
  onPopOverOpen?: () => void;
  /** The user dismissed the panel, e.g. by pressing outside it. */
  onPopOverClose?: () => void;
  /** Screen reader label of an anchor that is not pressable itself. */
  'aria-label'?: string;
}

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
  const anchorView = useRef<ViewInstance>(null);
  const [anchor, setAnchor] = useState<Box>();
  const fontScale = useFontScale();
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
      <PopOverAnchor label={label} isOpen={isOpen} disabled={disabled} onPress={open}>
        {children}
      </PopOverAnchor>
      {isOpen && anchor && (
        <PopOverPanel
          anchor={anchor}
          width={width ? width * fontScale : anchor.width}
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
