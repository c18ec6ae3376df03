import { useNavigation } from '@react-navigation/native';
import type { StyleProp, TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { useTransition } from '../motion/useTransition';
import { View } from '../primitives';
import { HeaderBox, type HeaderBoxProps } from './HeaderBox';
import { HeaderDivider } from './HeaderDivider';
import type { HeaderSides } from './HeaderOptions';
import { TivraBackHeader } from './TivraBackHeader';
import { TivraHeaderTitle } from './TivraHeaderTitle';
import { ViewWithSpaceForEmptyIcon } from './ViewWithSpaceForEmptyIcon';

const DURATION = 240;

export interface HeaderAnimatableProps extends HeaderSides, HeaderBoxProps {
  headerTitleStyle?: StyleProp<TextStyle>;
  /** For screens whose picture is light: the arrow is dark from the start. */
  shouldKeepBackIconColor?: boolean;
}

/** See-through over a screen's picture, and solid once the content has scrolled under it. */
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
  const { colors, spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const canGoBack = useNavigation().canGoBack();
  const transition = useTransition(DURATION, 'backgroundColor');
  const isSolid = options?.headerTransparent === true;
  const foreground = (isDark: boolean) =>
    isDark ? colors.neutralForegroundBase : colors.neutralForegroundReverseBase;

  function leftPart() {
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

  function rightPart() {
    if (options?.headerRight) return options.headerRight({ canGoBack });
    return noHeaderRight ? null : <ViewWithSpaceForEmptyIcon />;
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
        { paddingTop: top + spacing['200'] },
        style,
        options?.headerStyle,
        transition,
        { backgroundColor: isSolid ? colors.neutralBackgroundBase : 'transparent' },
      ]}
    >
      <HeaderDivider opacity={isSolid ? 1 : 0} duration={DURATION} />
      <View height={25} width="100%" flexDirection="row" alignItems="center">
        {leftPart()}
        <TivraHeaderTitle
          title={options?.title ?? ''}
          style={[{ color: foreground(isSolid) }, headerTitleStyle]}
        />
        {rightPart()}
      </View>
      {children}
    </HeaderBox>
  );
}
