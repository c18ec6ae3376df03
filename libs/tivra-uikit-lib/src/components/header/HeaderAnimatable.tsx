import { useNavigation } from '@react-navigation/native';
import type { StyleProp, TextStyle } from 'react-native';

import { useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';
import type { ViewProps } from '../primitives';
import { HeaderBox } from './HeaderBox';
import { HeaderDivider } from './HeaderDivider';
import type { HeaderSides } from './HeaderOptions';
import { TivraBackHeader } from './TivraBackHeader';
import { TivraHeaderTitle } from './TivraHeaderTitle';
import { ViewWithSpaceForEmptyIcon } from './ViewWithSpaceForEmptyIcon';

const DURATION = 240;

export interface HeaderAnimatableProps extends HeaderSides, ViewProps {
  headerTitleStyle?: StyleProp<TextStyle>;
  /** Always shows a dark arrow, for screens with a light image. */
  shouldKeepBackIconColor?: boolean;
}

/** Transparent over a screen's image, and solid once the content has scrolled under it. */
export function HeaderAnimatable({
  goBackCallback,
  noHeaderLeft,
  noHeaderRight,
  isOffline,
  options,
  headerTitleStyle,
  shouldKeepBackIconColor = false,
  style,
  children,
  ...rest
}: HeaderAnimatableProps) {
  const { colors } = useTheme();
  const canGoBack = useNavigation().canGoBack();
  const transition = useTransition(DURATION, 'backgroundColor');
  const isSolid = options?.headerTransparent === true;
  const foreground = (isDark: boolean) =>
    isDark ? colors.neutralForegroundBase : colors.neutralForegroundReverseBase;

  function renderLeft() {
    if (options?.headerLeft) return isOffline ? null : options.headerLeft({ canGoBack });
    if (noHeaderLeft) return null;
    if (!canGoBack) return <ViewWithSpaceForEmptyIcon />;
    return (
      <TivraBackHeader
        goBackCallback={goBackCallback}
        color={foreground(shouldKeepBackIconColor || isSolid)}
      />
    );
  }

  function renderRight() {
    if (options?.headerRight) return options.headerRight({ canGoBack });
    return noHeaderRight ? null : <ViewWithSpaceForEmptyIcon />;
  }

  return (
    <HeaderBox
      {...rest}
      divider={<HeaderDivider opacity={isSolid ? 1 : 0} duration={DURATION} />}
      row={
        <>
          {renderLeft()}
          <TivraHeaderTitle
            title={options?.title ?? ''}
            style={[{ color: foreground(isSolid) }, headerTitleStyle]}
          />
          {renderRight()}
        </>
      }
      style={[
        style,
        options?.headerStyle,
        transition,
        { backgroundColor: isSolid ? colors.neutralBackgroundBase : 'transparent' },
      ]}
    >
      {children}
    </HeaderBox>
  );
}
