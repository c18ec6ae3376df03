import type { ViewProps } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme } from '../../../theme';
import { Icon } from '../../primitives/Icon';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { BaseControl } from '../BaseControl';
import { CheckboxMark } from '../checkbox/CheckboxMark';
import { selectedIcon } from '../icons';
import type { SelectInputItem } from './SelectInputItem';

export interface SimpleSelectInputItemProps extends SelectInputItem {
  isMultiple?: boolean;
  isSelected?: boolean;
  onItemPress?: () => void;
  onLayout?: ViewProps['onLayout'];
}

export function SimpleSelectInputItem({
  label,
  caption,
  icon,
  iconColor,
  isMultiple = false,
  isSelected = false,
  onItemPress,
  onLayout,
}: SimpleSelectInputItemProps) {
  const { borderRadii } = useTheme();
  return (
    <BaseControl
      testID={`${testIdPrefix}simple-select-input-item`}
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      accessibilityState={{ selected: isSelected }}
      paddingBottom="50"
      style={{ borderRadius: borderRadii.default, outlineOffset: -2 }}
      onPress={() => onItemPress?.()}
      onLayout={onLayout}
    >
      <View
        flexDirection="row"
        alignItems="center"
        borderRadius="default"
        minHeight={44}
        paddingVertical="100"
        paddingHorizontal="150"
        backgroundColor={isSelected ? 'interactiveBackgroundWeak' : 'neutralBackgroundBase'}
      >
        {isMultiple ? (
          <View marginRight="100">
            <CheckboxMark
              state={{ checked: isSelected, indeterminate: false, error: false, disabled: false }}
            />
          </View>
        ) : null}
        {icon ? (
          <Icon
            svg={icon}
            size={20}
            color={iconColor}
            marginRight="100"
            alignSelf={caption ? 'flex-start' : 'center'}
          />
        ) : null}
        <View flex={1}>
          <Text variant="bodyNormalSm" numberOfLines={2}>
            {label}
          </Text>
          {caption ? (
            <Text variant="captionMd" color="neutralForegroundPowerful" numberOfLines={1}>
              {caption}
            </Text>
          ) : null}
        </View>
        {isSelected && !isMultiple ? (
          <Icon
            svg={selectedIcon}
            size={20}
            color="interactiveForegroundBalanced"
            marginLeft="100"
          />
        ) : null}
      </View>
    </BaseControl>
  );
}
