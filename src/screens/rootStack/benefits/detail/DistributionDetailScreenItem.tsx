import { Pressable } from 'react-native';

import { chevronRightIcon, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

type DistributionDetailScreenItemProps = {
  icon: string;
  title: string;
  descriptions: string;
  /** Greyed; the row can still be pressed. */
  disabled?: boolean;
  /** Greys out only the icon. */
  hasPaleIcon?: boolean;
  onPress?: () => void;
};

/** A detail of an amount, red if it can be pressed. A long description wraps below the title. */
export function DistributionDetailScreenItem({
  icon,
  title,
  descriptions,
  disabled = false,
  hasPaleIcon = false,
  onPress,
}: DistributionDetailScreenItemProps) {
  const { colors } = useTheme();
  const color = onPress ? 'red900' : disabled ? 'grey600' : 'grey800';
  const row = (
    <View
      testID="tivra-uikit-distribution-detail-screen-item-content"
      flexDirection="row"
      alignItems="center"
      paddingVertical="spacing200"
      gap="spacing100"
    >
      <Icon svg={icon} size={24} color={colors[hasPaleIcon ? 'grey500' : color]} />
      <View
        flex={1}
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="space-between"
        columnGap="spacing100"
      >
        <Text variant="bodyS2" weight={onPress ? 'semi-bold' : 'medium'} color={color}>
          {title}
        </Text>
        <Text variant="bodyS2" color={color} maxWidth="100%">
          {descriptions}
        </Text>
      </View>
      {onPress && <Icon svg={chevronRightIcon} size={24} color={colors[color]} />}
    </View>
  );
  if (!onPress) return row;
  return (
    <Pressable
      testID="tivra-uikit-distribution-detail-screen-item-pressable"
      role="button"
      onPress={onPress}
    >
      {row}
    </Pressable>
  );
}
