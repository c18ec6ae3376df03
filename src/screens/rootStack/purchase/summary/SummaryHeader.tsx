import type { StackHeaderProps } from '@/shared/headers';
import { HeaderAnimatable } from '@tivra-uikit/components/header';
import { useTheme } from '@tivra-uikit/theme';

export function SummaryHeader({ options }: StackHeaderProps) {
  const { colors } = useTheme();
  return (
    <HeaderAnimatable
      options={options}
      position="absolute"
      shouldKeepBackIconColor
      headerTitleStyle={{ color: colors.neutralForegroundBase }}
    />
  );
}
