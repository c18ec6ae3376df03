import { useRef, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View, type RefreshControlProps, type ViewInstance } from 'react-native';

import { TivraSpinner } from '@/assets';
import { useTheme } from '@tivra-uikit';

/** Offset at which a pull triggers the refresh, and at which the spinner then stays. */
const PULL_DISTANCE = 64;
/** A press may move this far before it counts as a pull. */
const TOUCH_SLOP = 10;

/** Pull-to-refresh for browsers, by touch or mouse. On phones it is native. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const { colors } = useTheme();
  const host = useRef<ViewInstance>(null);
  const startY = useRef<number>(undefined);
  const isPulling = useRef(false);
  const [pullOffset, setPullOffset] = useState(0);
  const offset = refreshing ? PULL_DISTANCE : pullOffset;

  function handleStart(y: number) {
    const element: unknown = host.current;
    const content = element instanceof HTMLElement ? element.lastElementChild : null;
    startY.current = enabled && content && content.scrollTop <= 0 ? y : undefined;
    isPulling.current = false;
  }

  function handleMove(y: number) {
    if (startY.current === undefined) return;
    const distance = Math.max(0, y - startY.current);
    isPulling.current = distance > TOUCH_SLOP;
    setPullOffset(Math.min(PULL_DISTANCE, distance / 2));
  }

  function handleEnd() {
    startY.current = undefined;
    setPullOffset(0);
    if (pullOffset === PULL_DISTANCE && !refreshing) onRefresh?.();
  }

  return (
    <div
      style={wrapper}
      onTouchStart={(event) => handleStart(event.touches[0]?.clientY ?? 0)}
      onTouchMove={(event) => handleMove(event.touches[0]?.clientY ?? 0)}
      onTouchEnd={handleEnd}
      onMouseDown={(event) => handleStart(event.clientY)}
      onMouseMove={(event) => handleMove(event.clientY)}
      onMouseUp={handleEnd}
      onMouseLeave={handleEnd}
      onClickCapture={(event) => isPulling.current && event.stopPropagation()}
    >
      <View ref={host} style={[style, styles.host]}>
        <View
          testID="tivra-refresh-spinner"
          aria-hidden={!refreshing}
          style={[
            styles.spinner,
            { backgroundColor: colors.white, top: progressViewOffset - 48 },
            { opacity: offset / PULL_DISTANCE, transform: [{ translateY: offset }] },
          ]}
        >
          {offset > 0 && <TivraSpinner size="small" />}
        </View>
        {children}
      </View>
    </div>
  );
}

// `display: contents` keeps this wrapper out of the layout.
const wrapper = { display: 'contents', userSelect: 'none' } as const;

const styles = StyleSheet.create({
  host: { overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    borderRadius: 24,
    pointerEvents: 'none',
    boxShadow: '0 2px 8px rgba(41, 28, 102, 0.16)',
  },
});
