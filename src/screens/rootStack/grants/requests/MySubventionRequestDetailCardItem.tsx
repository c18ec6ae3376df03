import { Pressable } from 'react-native';
import { Icon, Text, View } from '@qirv-uikit';
import { CaretRight, SkiaShadow, useTheme } from '@tivra-uikit';

/** Leads from a request to something that belongs to it. */
export function MySubventionRequestDetailCardItem({
  name,
  onPress,
}: {
  name: string;
  onPress: () => void;
}) {
  const { colors } = useTheme();
  return (
    <SkiaShadow>
      <Pressable role="button" onPress={onPress}>
        <View
          flexDirection="row"
          alignItems="center"
          gap="spacing100"
          padding="spacing200"
          borderRadius="radii200"
          backgroundColor="white"
        >
          <Text flex={1} variant="bodyS1">
            {name}
          </Text>
          <Icon svg={CaretRight} size={20} color={colors.grey700} />
        </View>
      </Pressable>
    </SkiaShadow>
  );
}
