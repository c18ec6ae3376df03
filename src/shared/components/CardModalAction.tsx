import { Pressable, StyleSheet } from 'react-native';

import { Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface CardModalActionProps {
  /** An SVG document. */
  svg: string;
  title: string;
  description: string;
  testID?: string;
  onPress?: () => void;
  /** Puts the icon on a tile of this colour. */
  iconBackGroundColor?: string;
}

/** One row in a sheet of actions. */
export function CardModalAction({
  svg,
  title,
  description,
  testID,
  onPress,
  iconBackGroundColor,
}: CardModalActionProps) {
  const { borders, colors } = useTheme();
  const icon = (
    <Icon svg={svg} size={iconBackGroundColor ? 24 : 40} color={colors.neutralForegroundBase} />
  );
  return (
    <Pressable
      testID={testID}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { borderWidth: borders.borderRegular, borderColor: colors.grey200 },
        pressed && { backgroundColor: colors.grey100 },
      ]}
    >
      {iconBackGroundColor ? (
        <View style={[styles.tile, { backgroundColor: iconBackGroundColor }]}>{icon}</View>
      ) : (
        icon
      )}
      <View flex={1} gap="spacing50">
        <Text variant="headingS" weight="medium" maxFontSizeMultiplier={1.5}>
          {title}
        </Text>
        <Text variant="bodyM2" color="grey700">
          {description}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 16 },
  tile: { width: 40, height: 40, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
});
