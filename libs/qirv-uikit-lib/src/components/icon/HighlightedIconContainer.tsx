import { useContext, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useTheme } from '../../theme';
import { LinkContext } from '../link/LinkContext';
import { View, type ViewProps } from '../primitives';
import { IconContext } from './IconContext';

export interface HighlightedIconContainerProps extends Omit<ViewProps, 'style'> {
  /** The halo's diameter; defaults to the size of the icon. */
  size?: number;
  containerOffset?: number;
  shadowed?: boolean;
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Halo around an icon. */
export function HighlightedIconContainer({
  size,
  containerOffset = 0,
  shadowed,
  noBorder,
  style,
  children,
  ...rest
}: HighlightedIconContainerProps) {
  const { borders, colors } = useTheme();
  const { iconPosition } = useContext(LinkContext);
  const [iconSize, setIconSize] = useState<number>();
  const innerSize = size || iconSize;
  const diameter = innerSize ? innerSize + containerOffset : 0;
  const sideMargin = diameter && diameter / 2 + 4;

  return (
    <View
      alignItems="center"
      justifyContent="center"
      style={[
        iconPosition === 'after' && { marginLeft: sideMargin },
        iconPosition === 'before' && { marginRight: sideMargin },
      ]}
      {...rest}
    >
      <IconContext value={{ size: iconSize, setSize: setIconSize }}>
        <View
          backgroundColor="mainBackground"
          borderRadius="radii100"
          borderColor="defaultBorderCard"
          borderWidth={noBorder ? borders.noBorder : borders.borderRegular}
          width={diameter}
          height={diameter}
          alignItems="center"
          justifyContent="center"
          position={iconPosition ? 'absolute' : 'relative'}
          style={[shadowed === true && { boxShadow: `0 2px 4px ${colors.black}1A` }, style]}
        >
          {children}
        </View>
      </IconContext>
    </View>
  );
}
