import { RefreshControl as SystemRefreshControl, type RefreshControlProps } from 'react-native';

import { useTheme } from '@tivra-uikit';

/** Pull-to-refresh in the brand's colour. */
export function RefreshControl(props: RefreshControlProps) {
  const { brand } = useTheme().colors;
  return <SystemRefreshControl tintColor={brand} colors={[brand]} {...props} />;
}
