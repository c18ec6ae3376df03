import { useContext, useLayoutEffect } from 'react';

import { SvgMarkup } from '@tivra-uikit/components/primitives/SvgMarkup';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { LinkContext } from '../link/LinkContext';
import { View, type ViewProps } from '../primitives';
import { IconContext } from './IconContext';
import { prepareMarkup } from './prepareMarkup';

export interface IconProps extends ViewProps {
  /** An SVG document, or an object whose `toString()` returns one. */
  svg: string | { toString(): string };
  /** A colour value, not a theme colour name. */
  color?: string;
  size?: number;
}

export function Icon({ svg, color, size, ...rest }: IconProps) {
  const { colors } = useTheme();
  const { disable } = useContext(LinkContext);
  const { setSize } = useContext(IconContext);
  const iconSize = size || 24;
  const iconColor = disable ? colors.grey300 : (color ?? 'black');

  useLayoutEffect(() => setSize?.(iconSize), [setSize, iconSize]);

  return (
    <View testID={testId('icon')} {...rest}>
      <SvgMarkup
        markup={prepareMarkup(String(svg), iconColor, iconSize)}
        width={iconSize}
        height={iconSize}
        color={iconColor}
      />
    </View>
  );
}
