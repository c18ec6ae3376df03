import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ControlPressable } from '@tivra-uikit/components/fields/ControlPressable';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { TabBarLabel } from './TabBarLabel';
import { TabBarLabelBadge } from './TabBarLabelBadge';

export interface TabItemProps {
  name: string;
  selected?: boolean;
  /** A pill instead of an underlined text. */
  badge?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  tabItemStyle?: StyleProp<ViewStyle>;
}

export function TabItem({
  name,
  selected = false,
  badge = false,
  onPress,
  style,
  tabItemStyle,
}: TabItemProps) {
  const { spacing } = useTheme();
  const Label = badge ? TabBarLabelBadge : TabBarLabel;
  return (
    <ControlPressable
      role="tab"
      aria-selected={selected}
      hitSlop={2}
      onPress={onPress}
      testID={testId('tab-item')}
      style={({ pressed }) => [
        styles.item,
        { paddingRight: spacing.spacing200, paddingTop: spacing.spacing150 },
        style,
        pressed && styles.pressed,
      ]}
    >
      <Label name={name} focused={selected} style={[styles.label, tabItemStyle]} />
    </ControlPressable>
  );
}

const styles = StyleSheet.create({
  item: { flexGrow: 0, alignItems: 'flex-start', justifyContent: 'flex-start' },
  label: { width: '100%', flexGrow: 0 },
  pressed: { opacity: 0.6 },
});
