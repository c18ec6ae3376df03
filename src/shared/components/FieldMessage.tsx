import { exclamationIcon, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface FieldMessageProps {
  /** From `useErrorAccessibility`. */
  id?: string;
  children?: string;
}

/** The error message below a field. Screen readers announce it when it appears. */
export function FieldMessage({ id, children }: FieldMessageProps) {
  const { colors } = useTheme();
  if (!children) return null;
  return (
    <View flexDirection="row" gap="spacing50" marginTop="spacing50">
      <Icon svg={exclamationIcon} size={16} color={colors.orange500} />
      <Text id={id} role="alert" variant="bodyS2" flex={1}>
        {children}
      </Text>
    </View>
  );
}
