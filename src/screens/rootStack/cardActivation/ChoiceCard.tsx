import { Pressable, StyleSheet } from 'react-native';

import { Icon, Text, View } from '@qirv-uikit';
import { useIsTextLarge, useTheme } from '@tivra-uikit';

interface ChoiceCardProps {
  /** An SVG document. */
  svg: string;
  title: string;
  onPress: () => void;
}

/** A large button with a picture. */
export function ChoiceCard({ svg, title, onPress }: ChoiceCardProps) {
  const { borders, colors, radii } = useTheme();
  const isStacked = useIsTextLarge();
  return (
    <Pressable
      testID={`tivra-app-choice-card-${title}`}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        !isStacked && styles.row,
        {
          borderWidth: borders.borderRegular,
          borderColor: colors.grey200,
          borderRadius: radii.radii100,
          backgroundColor: pressed ? colors.grey100 : colors.white,
        },
      ]}
    >
      <View
        alignItems="center"
        padding="spacing200"
        borderRightWidth={isStacked ? 0 : 1}
        borderColor="grey200"
      >
        <Icon svg={svg} size={80} />
      </View>
      <Text
        flex={isStacked ? undefined : 1}
        variant="bodyM1"
        weight="medium"
        textAlign={isStacked ? 'center' : undefined}
        padding="spacing200"
      >
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
