import { useEffect, useEffectEvent, useRef } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { colors as olderColors, useTheme } from '../../theme';
import { TabItem, type TabItemProps } from './TabItem';

const LAYOUT_DELAY = 200;

export interface TabsProps<Item> extends Pick<TabItemProps, 'badge' | 'tabItemStyle'> {
  items: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  nameExtractor: (item: Item, index: number) => string;
  /** Key of the selected tab, controlled by the caller. */
  selectedItem: string;
  onItemPressed: (key: string, index: number) => void;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The line under the tabs. */
  separatorStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A strip of tabs that keeps the selected one in view. */
export function Tabs<Item>({
  items,
  keyExtractor,
  nameExtractor,
  selectedItem,
  onItemPressed,
  scrollEnabled = true,
  style,
  itemStyle,
  contentContainerStyle,
  separatorStyle,
  onLayout,
  ...tabItemProps
}: TabsProps<Item>) {
  const { colors, spacing } = useTheme();
  const list = useRef<FlatList<Item>>(null);
  const selectedIndex = items.findIndex(
    (item, index) => keyExtractor(item, index) === selectedItem,
  );

  const showSelected = useEffectEvent((index: number) => {
    if (items.length === 0) return;
    list.current?.scrollToIndex({ index: Math.max(0, index), viewOffset: spacing.spacing350 });
  });
  useEffect(() => showSelected(selectedIndex), [selectedIndex]);

  function retryScroll(index: number) {
    setTimeout(() => {
      list.current?.scrollToIndex({
        index: Math.max(0, index),
        viewPosition: 1 - (items.length - index + 1) * 0.1,
        viewOffset: spacing.spacing800,
      });
    }, LAYOUT_DELAY);
  }

  return (
    <View
      role="tablist"
      onLayout={onLayout}
      style={[styles.strip, { backgroundColor: olderColors.red900 }, style]}
    >
      <View style={[styles.line, { backgroundColor: colors.grey300 }, separatorStyle]} />
      <FlatList
        ref={list}
        horizontal
        data={items}
        extraData={selectedItem}
        keyExtractor={keyExtractor}
        initialNumToRender={items.length}
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        onScrollToIndexFailed={({ index }) => retryScroll(index)}
        style={styles.list}
        contentContainerStyle={contentContainerStyle}
        renderItem={({ item, index }) => (
          <TabItem
            {...tabItemProps}
            name={nameExtractor(item, index)}
            selected={index === selectedIndex}
            onPress={() => {
              // Let the press feedback render before the caller updates its pages.
              requestAnimationFrame(() => onItemPressed(keyExtractor(item, index), index));
            }}
            style={[
              {
                marginRight: index === items.length - 1 ? 0 : spacing.spacing200,
                paddingLeft: index === 0 ? spacing.spacing200 : 0,
              },
              itemStyle,
            ]}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'stretch' },
  line: { position: 'absolute', bottom: 0, width: '100%', height: 1 },
  list: { flex: 1 },
});
