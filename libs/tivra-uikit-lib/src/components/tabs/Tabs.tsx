import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';
import { Text } from '../primitives';
import { shadowStyle } from '../shadow/shadowStyle';

const INSET = 4;

export interface TabsProps {
  tabBarLabels: readonly string[];
  indexFocused: number;
  /** The caller answers by passing the new index. */
  onTabPress: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Two or three views of one thing; the chosen one lies on a white tile that slides to it. */
export function Tabs({ tabBarLabels, indexFocused, onTabPress, style }: TabsProps) {
  const { colors, borderRadii } = useTheme();
  const transition = useTransition(200, 'transform');
  const [width, setWidth] = useState(0);
  const tabWidth = (width - 2 * INSET) / tabBarLabels.length;

  return (
    <View
      role="tablist"
      testID={`${testIdPrefix}tabs`}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        styles.bar,
        { backgroundColor: colors.neutralBackgroundWeak, borderRadius: borderRadii.buttonMedium },
        style,
      ]}
    >
      {width > 0 && (
        <Animated.View
          style={[
            transition,
            styles.tile,
            shadowStyle('minimum'),
            {
              width: tabWidth,
              transform: [{ translateX: indexFocused * tabWidth }],
              backgroundColor: colors.neutralBackgroundBase,
              borderRadius: borderRadii.default,
            },
          ]}
        />
      )}
      {tabBarLabels.map((label, index) => (
        <Pressable
          key={label}
          role="tab"
          aria-selected={index === indexFocused}
          onPress={() => onTabPress(index)}
          style={styles.tab}
        >
          <Text
            variant="labelMd"
            color={index === indexFocused ? 'neutralForegroundBase' : 'neutralForegroundPowerful'}
            numberOfLines={1}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: INSET },
  tile: { position: 'absolute', top: INSET, bottom: INSET, left: INSET },
  tab: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
