import type { ViewStyle } from 'react-native';

import { useTheme } from '../../theme';
import { HighlightedIconContainer, Icon } from '../icon';
import { View } from '../primitives';

export interface SnackbarDefaultIconProps {
  svg: string;
  highlightedIconContainerStyle: ViewStyle;
}

export function SnackbarDefaultIcon({
  svg,
  highlightedIconContainerStyle,
}: SnackbarDefaultIconProps) {
  const { colors } = useTheme();
  return (
    <View width={20} height={20} alignItems="center" justifyContent="center">
      <HighlightedIconContainer style={[{ borderRadius: 100 }, highlightedIconContainerStyle]}>
        <Icon svg={svg} size={24} color={colors.white} />
      </HighlightedIconContainer>
    </View>
  );
}
