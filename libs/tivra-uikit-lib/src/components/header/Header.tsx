import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { View } from '../primitives';
import { HeaderBox, type HeaderBoxProps } from './HeaderBox';
import { HeaderDivider } from './HeaderDivider';
import type { HeaderSides } from './HeaderOptions';
import { TivraBackHeader } from './TivraBackHeader';
import { ViewWithSpaceForEmptyIcon } from './ViewWithSpaceForEmptyIcon';

export interface HeaderProps extends HeaderSides, HeaderBoxProps {
  divider?: boolean;
  centralComponent?: ReactNode;
}

export function Header({
  divider = false,
  goBackCallback,
  noHeaderLeft,
  noHeaderRight,
  centralComponent,
  isOffline,
  options,
  style,
  children,
  ...rest
}: HeaderProps) {
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const canGoBack = useNavigation().canGoBack();

  function leftPart() {
    if (noHeaderLeft || isOffline) return null;
    if (options?.headerLeft) {
      return options.headerLeft({ canGoBack }) || <ViewWithSpaceForEmptyIcon />;
    }
    if (!canGoBack) return <ViewWithSpaceForEmptyIcon />;
    return <TivraBackHeader goBackCallback={goBackCallback} />;
  }

  return (
    <HeaderBox
      testID={`${testIdPrefix}header`}
      minHeight={24}
      width="100%"
      paddingBottom="150"
      justifyContent="center"
      alignItems="center"
      {...rest}
      style={[
        { backgroundColor: 'transparent', paddingTop: top + spacing['200'] },
        style,
        options?.headerStyle,
      ]}
    >
      <HeaderDivider opacity={divider ? 1 : 0} />
      <View height={25} width="100%" flexDirection="row" alignItems="center">
        {leftPart()}
        {centralComponent ?? <View flex={1} />}
        {!noHeaderRight && (options?.headerRight?.({ canGoBack }) || <ViewWithSpaceForEmptyIcon />)}
      </View>
      {children}
    </HeaderBox>
  );
}
