import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text, useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface GenericActionButtonProps {
  /** An SVG document. */
  icon: string;
  /** Stands under the tile, and names it to screen readers. */
  title: string;
  onPress: () => void;
  testId?: string;
  iconSize?: number;
  showShadows?: boolean;
  /** Of the tile. */
  style?: StyleProp<ViewStyle>;
}

/** One of the tiles, side by side, with what can be done with a card. */
export function GenericActionButton({
  icon,
  title,
  onPress,
  testId,
  iconSize = 28,
  showShadows = false,
  style,
}: GenericActionButtonProps) {
  const { colors, radii, spacing } = useTheme();
  const { isLarge } = useScreenSpacing();
  return (
    <View flex={1} alignItems="center">
      <Pressable
        testID={testId}
        role="button"
        aria-label={title}
        onPress={onPress}
        style={({ pressed }) => [
          {
            marginBottom: spacing.spacing50,
            paddingVertical: spacing.spacing150,
            paddingHorizontal: isLarge ? spacing.spacing450 : spacing.spacing350,
            borderRadius: radii.radii200,
            backgroundColor: colors.white,
          },
          showShadows && styles.shadow,
          pressed && styles.pressed,
          style,
        ]}
      >
        <Icon svg={icon} size={iconSize} color={colors.grey800} />
      </Pressable>
      <View aria-hidden paddingHorizontal="spacing50">
        <Text variant="bodyM1" textAlign="center" numberOfLines={2} ellipsizeMode="tail">
          {title}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.16)' },
  pressed: { opacity: 0.6 },
});
