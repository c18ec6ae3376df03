import { HeaderAnimatable, useTheme } from '@tivra-uikit';

import type { StackHeaderProps } from './headerProps';

/** Overlays a light page. It is transparent until the page is scrolled. */
export function FloatingHeader({ options }: StackHeaderProps) {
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
