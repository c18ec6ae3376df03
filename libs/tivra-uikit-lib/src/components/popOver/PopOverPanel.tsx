import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View as PlainView, type ViewInstance } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';
import { shadowStyle } from '../shadow/shadowStyle';
import { ModalLayer, useModalKeys } from '../sheet';
import { type Box, placePanel } from './placePanel';

/** Minimum distance between the panel and the screen's edges. */
const SCREEN_MARGIN = 8;

interface PopOverPanelProps {
  /** In window coordinates. */
  anchor: Box;
  width: number;
  verticalOffset: number;
  horizontalOffset: number;
  onRequestClose: () => void;
  children: ReactNode;
}

export function PopOverPanel({ onRequestClose, ...rest }: PopOverPanelProps) {
  return (
    <ModalLayer onRequestClose={onRequestClose}>
      <PanelArea onRequestClose={onRequestClose} {...rest} />
    </ModalLayer>
  );
}

/** Invisible until both the screen and the panel have been measured. */
function PanelArea({
  anchor,
  width,
  verticalOffset,
  horizontalOffset,
  onRequestClose,
  children,
}: PopOverPanelProps) {
  const { colors, spacing, borderRadii } = useTheme();
  const insets = useSafeAreaInsets();
  const transition = useTransition(150, 'opacity', 'transform');
  const layer = useRef<ViewInstance>(null);
  const panel = useRef<ViewInstance>(null);
  const [screen, setScreen] = useState<Box>();
  const [size, setSize] = useState<Pick<Box, 'width' | 'height'>>();
  useModalKeys(panel, onRequestClose);

  const isMeasured = screen !== undefined && size !== undefined;
  const position = isMeasured && {
    ...placePanel({
      anchor: { ...anchor, x: anchor.x - screen.x, y: anchor.y - screen.y },
      panel: size,
      area: {
        x: SCREEN_MARGIN,
        y: insets.top + SCREEN_MARGIN,
        width: screen.width - 2 * SCREEN_MARGIN,
        height: screen.height - insets.top - insets.bottom - 2 * SCREEN_MARGIN,
      },
      verticalOffset,
      horizontalOffset,
    }),
  };

  return (
    <PlainView
      ref={layer}
      style={StyleSheet.absoluteFill}
      onLayout={() =>
        layer.current?.measureInWindow((x, y, layerWidth, layerHeight) =>
          setScreen({ x, y, width: layerWidth, height: layerHeight }),
        )
      }
    >
      <Pressable
        testID={`${testIdPrefix}pop-over-outside`}
        accessible={false}
        tabIndex={-1}
        onPress={onRequestClose}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        ref={panel}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[
          transition,
          shadowStyle('elevated'),
          {
            position: 'absolute',
            width,
            maxWidth: screen && screen.width - 2 * SCREEN_MARGIN,
            padding: spacing['50'],
            borderWidth: 1,
            borderColor: colors.neutralOutlineLow,
            borderRadius: borderRadii.buttonMedium,
            backgroundColor: colors.neutralBackgroundBase,
            opacity: isMeasured ? 1 : 0,
            transform: [{ translateY: isMeasured ? 0 : -4 }],
          },
          position,
        ]}
      >
        {children}
      </Animated.View>
    </PlainView>
  );
}
