import { HeaderAnimatable, useTheme } from '@tivra-uikit';

import type { StackHeaderProps } from './headerProps';

/** Lies over a light page, and gets a ground of its own once the page has scrolled. */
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
