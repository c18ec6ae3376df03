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
  const start = useRef<number>(undefined);
  const isPull = useRef(false);
  const [pulled, setPulled] = useState(0);
  const shown = refreshing ? PULL_DISTANCE : pulled;

  function begin(y: number) {
    const element: unknown = host.current;
    const content = element instanceof HTMLElement ? element.lastElementChild : null;
    start.current = enabled && content && content.scrollTop <= 0 ? y : undefined;
    isPull.current = false;
  }

  function move(y: number) {
    if (start.current === undefined) return;
    const distance = Math.max(0, y - start.current);
    isPull.current = distance > TOUCH_SLOP;
    setPulled(Math.min(PULL_DISTANCE, distance / 2));
  }

  function end() {
    start.current = undefined;
    setPulled(0);
    if (pulled === PULL_DISTANCE && !refreshing) onRefresh?.();
  }

  return (
    <div
      style={frame}
      onTouchStart={(event) => begin(event.touches[0]?.clientY ?? 0)}
      onTouchMove={(event) => move(event.touches[0]?.clientY ?? 0)}
      onTouchEnd={end}
      onMouseDown={(event) => begin(event.clientY)}
      onMouseMove={(event) => move(event.clientY)}
      onMouseUp={end}
      onMouseLeave={end}
      onClickCapture={(event) => isPull.current && event.stopPropagation()}
    >
      <View ref={host} style={[style, styles.host]}>
        <View
          testID="tivra-refresh-spinner"
          aria-hidden={!refreshing}
          style={[
            styles.spinner,
            { backgroundColor: colors.white, top: progressViewOffset - 48 },
            { opacity: shown / PULL_DISTANCE, transform: [{ translateY: shown }] },
          ]}
        >
          {shown > 0 && <TivraSpinner size="small" />}
        </View>
        {children}
      </View>
    </div>
  );
}

// `display: contents` keeps this wrapper out of the layout.
const frame = { display: 'contents', userSelect: 'none' } as const;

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
