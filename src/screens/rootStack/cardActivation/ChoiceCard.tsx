import { Pressable, StyleSheet } from 'react-native';

import { getFontFamily, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface ChoiceCardProps {
  /** An SVG document. */
  svg: string;
  title: string;
  onPress: () => void;
}

/** One way to go on. */
export function ChoiceCard({ svg, title, onPress }: ChoiceCardProps) {
  const { borders, colors, fontFamily, radii } = useTheme();
  return (
    <Pressable
      testID={`tivra-app-choice-card-${title}`}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        {
          borderWidth: borders.borderRegular,
          borderColor: colors.grey200,
          borderRadius: radii.radii100,
          backgroundColor: pressed ? colors.grey100 : colors.white,
        },
      ]}
    >
      <View padding="spacing200" borderRightWidth={1} borderColor="grey200">
        <Icon svg={svg} size={80} />
      </View>
      <Text
        flex={1}
        variant="bodyM1"
        padding="spacing200"
        numberOfLines={2}
        ellipsizeMode="tail"
        {...getFontFamily(fontFamily.inter, 'medium')}
      >
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ card: { flexDirection: 'row', alignItems: 'center' } });
