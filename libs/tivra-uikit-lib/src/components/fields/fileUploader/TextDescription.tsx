import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';

export function TextDescription({ label, description }: { label?: string; description?: string }) {
  return (
    <View flex={1} gap="50">
      {label ? (
        <Text variant="bodyPlumpSm" numberOfLines={2}>
          {label}
        </Text>
      ) : null}
      {description ? (
        <Text variant="captionMd" color="neutralForegroundPowerful">
          {description}
        </Text>
      ) : null}
    </View>
  );
}
