import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';

import { useTheme } from '@tivra-uikit';

/** Lets the user pull a scrolling screen down to load it again. */
export function RefreshControl(props: RefreshControlProps) {
  const { brand } = useTheme().colors;
  return <SystemRefreshControl tintColor={brand} colors={[brand]} {...props} />;
}
