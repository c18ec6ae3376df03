import { View, type ViewProps } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** The line between rows and sections. */
export function Divider({ style, ...rest }: ViewProps) {
  const { borders, colors } = useTheme();
  return (
    <View
      style={[{ borderBottomWidth: borders.borderRegular, borderColor: colors.grey200 }, style]}
      {...rest}
    />
  );
}
