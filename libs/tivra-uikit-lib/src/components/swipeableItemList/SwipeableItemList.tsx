import { useContext, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, type SharedValue } from 'react-native-reanimated';

import { useTheme, type ColorName } from '../../theme';
import { resolveColor } from '../../utils/resolveColor';
import { SwipeableItemListContext, type SwipeableRow } from './SwipeableItemListContext';
import { SwipeableItemListMenu } from './SwipeableItemListMenu';
import {
  SwipeableItemListRightActions,
  type SwipeableAction,
} from './SwipeableItemListRightActions';
import { SwipeableItemListWrapper } from './SwipeableItemListWrapper';

export interface SwipeableItemListProps {
  ref?: Ref<SwipeableRow>;
  children: ReactNode;
  /** If false, the row is a plain box. */
  swipeable?: boolean;
  /** Shown behind the row, and in a menu at its end for users who don't swipe. */
  actions?: readonly SwipeableAction[];
  /** Distinguishes the row's menu from those of other rows, for screen readers. */
  name?: string;
  /** Each action's share of the row's width. */
  actionStyle?: StyleProp<ViewStyle>;
  /** In place of `actions`, for a row that has a menu with them already. */
  renderRightActions?: () => ReactNode;
  /** Dims the row; it can still be swiped. */
  disabled?: boolean;
  /** Moves the row and its actions together. */
  translateX?: SharedValue<number>;
  /** Shown behind a moved row: a colour of the theme by name, or any colour value. */
  backgroundColor?: ColorName | (string & {});
  containerStyle?: StyleProp<ViewStyle>;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  withoutAnimation?: boolean;
}

/** Row that reveals its actions when swiped to the left. */
export function SwipeableItemList({
  ref,
  children,
  swipeable = true,
  actions,
  name,
  actionStyle = styles.action,
  renderRightActions,
  disabled = false,
  translateX,
  backgroundColor = 'grey700',
  containerStyle,
  childrenContainerStyle,
  style,
  withoutAnimation = false,
}: SwipeableItemListProps) {
  const { colors, spacing } = useTheme();
  const { currentSwipeableRef } = useContext(SwipeableItemListContext);
  const row = useRef<SwipeableRow>(null);
  useImperativeHandle(ref, () => ({ close: () => row.current?.close() }));

  function closeOtherRow() {
    requestAnimationFrame(() => {
      if (!currentSwipeableRef || currentSwipeableRef.current === row.current) return;
      currentSwipeableRef.current?.close();
      currentSwipeableRef.current = row.current;
    });
  }

  const padding = { paddingVertical: spacing.spacing350 };
  const content = actions?.length ? (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <SwipeableItemListMenu actions={actions} name={name} />
    </View>
  ) : (
    children
  );

  return (
    <Animated.View
      entering={withoutAnimation ? undefined : FadeInUp.duration(300)}
      exiting={withoutAnimation ? undefined : FadeOutUp.duration(300)}
      style={style}
    >
      {swipeable ? (
        <SwipeableItemListWrapper
          ref={row}
          rightThreshold={30}
          translateX={translateX}
          onOpen={closeOtherRow}
          renderRightActions={
            renderRightActions ??
            (() => <SwipeableItemListRightActions actions={actions ?? []} style={actionStyle} />)
          }
          containerStyle={[
            { backgroundColor: resolveColor(colors, backgroundColor) },
            disabled && styles.dimmed,
            containerStyle,
          ]}
          childrenContainerStyle={[styles.surface, padding, childrenContainerStyle]}
        >
          {content}
        </SwipeableItemListWrapper>
      ) : (
        <View
          style={[
            { backgroundColor: colors.mainBackground },
            padding,
            disabled && styles.dimmed,
            containerStyle,
            childrenContainerStyle,
          ]}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  action: { flex: 0.25 },
  dimmed: { opacity: 0.7 },
  surface: { width: '100%', backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  content: { flex: 1 },
});
