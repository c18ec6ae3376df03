import { exclamationIcon, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** What is wrong with a field, under it; screen readers say it as it appears. */
export function FieldMessage({ children }: { children?: string }) {
  const { colors } = useTheme();
  if (!children) return null;
  return (
    <View flexDirection="row" gap="spacing50" marginTop="spacing50">
      <Icon svg={exclamationIcon} size={16} color={colors.orange500} />
      <Text role="alert" variant="bodyS2" flex={1}>
        {children}
      </Text>
    </View>
  );
}
