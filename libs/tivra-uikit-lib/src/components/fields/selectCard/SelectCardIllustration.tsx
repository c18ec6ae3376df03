import { useContext } from 'react';

import { testIdPrefix } from '../../../testIdPrefix';
import { useTheme, type ColorName } from '../../../theme';
import { resolveColor } from '../../../utils/resolveColor';
import { SVGSkia } from '../../primitives/SVGSkia';
import { View } from '../../primitives/View';
import { SelectCardContext } from './SelectCardContext';

export interface SelectCardIllustrationProps {
  /** An SVG document. */
  svg: string;
  /** A colour of the theme by name, or any colour value. */
  backgroundIconColor?: ColorName | (string & {});
}

/** A picture on a disc. */
export function SelectCardIllustration({
  svg,
  backgroundIconColor = 'white',
}: SelectCardIllustrationProps) {
  const { colors } = useTheme();
  const { isDisabled } = useContext(SelectCardContext);
  const discColor = isDisabled ? 'transparent' : resolveColor(colors, backgroundIconColor);
  return (
    <View
      testID={`${testIdPrefix}SelectCardIllustration-container`}
      width={64}
      height={64}
      borderRadius="circle"
      alignItems="center"
      justifyContent="center"
      style={{ backgroundColor: discColor }}
    >
      <SVGSkia svg={svg} size={48} isDisabled={isDisabled} />
    </View>
  );
}
