import type { StyleProp, TextStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { Icon } from '../primitives/Icon';
import { Text } from '../primitives/Text';
import { View } from '../primitives/View';
import type { fieldTextColours } from './fieldState';

export interface FieldLabelProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  optionalLabel?: string;
  /** An SVG document. */
  labelIcon?: string;
}

type Props = FieldLabelProps &
  Pick<ReturnType<typeof fieldTextColours>, 'labelProps' | 'optionalLabelProps'> & {
    /** Begins the test ids: 'text-input'. */
    name: string;
  };

/** The line above a field, which has the same words as its name for screen readers. */
export function FieldLabel({
  name,
  label,
  labelStyle,
  optionalLabel,
  labelIcon,
  labelProps,
  optionalLabelProps,
}: Props) {
  const { spacing } = useTheme();
  if (!label) return null;
  return (
    <View aria-hidden flexDirection="row" flexWrap="wrap" alignItems="center" marginBottom="50">
      <Animated.View
        entering={FadeIn.duration(300)}
        exiting={FadeOut.duration(300)}
        style={{ flexShrink: 1 }}
      >
        <Text
          variant="bodyNormalSm"
          {...labelProps}
          style={labelStyle}
          testID={`${testIdPrefix}${name}-label`}
        >
          {label}
        </Text>
      </Animated.View>
      {optionalLabel ? (
        <Text
          variant="quoteSm"
          {...optionalLabelProps}
          testID={`${testIdPrefix}${name}-optional-label`}
        >
          {` ${optionalLabel}`}
        </Text>
      ) : null}
      {labelIcon ? (
        <Icon
          svg={labelIcon}
          size={16}
          color="neutralForegroundBalanced"
          style={{ marginLeft: spacing['50'] }}
        />
      ) : null}
    </View>
  );
}
