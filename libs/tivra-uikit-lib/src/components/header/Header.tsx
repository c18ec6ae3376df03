import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { View, type ViewProps } from '../primitives';
import { HeaderBox } from './HeaderBox';
import { HeaderDivider } from './HeaderDivider';
import type { HeaderSides } from './HeaderOptions';
import { TivraBackHeader } from './TivraBackHeader';
import { ViewWithSpaceForEmptyIcon } from './ViewWithSpaceForEmptyIcon';

export interface HeaderProps extends HeaderSides, ViewProps {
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
  const canGoBack = useNavigation().canGoBack();

  function renderLeft() {
    if (noHeaderLeft || isOffline) return null;
    if (options?.headerLeft) {
      return options.headerLeft({ canGoBack }) || <ViewWithSpaceForEmptyIcon />;
    }
    if (!canGoBack) return <ViewWithSpaceForEmptyIcon />;
    return <TivraBackHeader goBackCallback={goBackCallback} />;
  }

  return (
    <HeaderBox
      {...rest}
      divider={<HeaderDivider opacity={divider ? 1 : 0} />}
      row={
        <>
          {renderLeft()}
          {centralComponent ?? <View flex={1} />}
          {!noHeaderRight &&
            (options?.headerRight?.({ canGoBack }) || <ViewWithSpaceForEmptyIcon />)}
        </>
      }
      style={[{ backgroundColor: 'transparent' }, style, options?.headerStyle]}
    >
      {children}
    </HeaderBox>
  );
}
