import { Pressable } from 'react-native';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { usePopOver } from '../popOver';
import { SVGSkia, Text, View } from '../primitives';

const testId = `${testIdPrefix}amount-card-quick-action-container`;

export interface QuickAction {
  label: string;
  icon?: string;
  callback: () => void;
}

export function AmountCardQuickActions({ quickActions }: { quickActions: readonly QuickAction[] }) {
  const { spacing, colors, borderRadii } = useTheme();
  const { hidePopOver } = usePopOver();
  return (
    <View testID={testId} role="menu">
      {quickActions.map(({ label, icon, callback }, index) => {
        const itemId = `${testId}-item-${index}`;
        return (
          <Pressable
            key={itemId}
            testID={itemId}
            role="menuitem"
            onPress={() => {
              callback();
              hidePopOver();
            }}
            style={({ pressed }) => ({
              flexDirection: 'row',
              alignItems: 'center',
              minHeight: 44,
              paddingHorizontal: spacing['150'],
              paddingVertical: spacing['100'],
              marginBottom: index < quickActions.length - 1 ? spacing['50'] : 0,
              borderRadius: borderRadii.default,
              backgroundColor: pressed ? colors.neutralBackgroundWeak : undefined,
            })}
          >
            {icon && <SVGSkia testID={`${itemId}-icon`} svg={icon} size={20} marginRight="100" />}
            <Text
              testID={`${itemId}-label`}
              variant="bodyNormalSm"
              numberOfLines={1}
              ellipsizeMode="tail"
              flex={1}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
