import type { StyleProp, TextStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { testIdPrefix } from '../../testIdPrefix';
import { useTheme } from '../../theme';
import { Icon } from '../primitives/Icon';
import { Text } from '../primitives/Text';
import { View } from '../primitives/View';
import type { fieldTextColors } from './fieldState';

export interface FieldLabelProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  optionalLabel?: string;
  /** An SVG document. */
  labelIcon?: string;
}

type Props = FieldLabelProps &
  Pick<ReturnType<typeof fieldTextColors>, 'labelProps' | 'optionalLabelProps'> & {
    /** Prefix of the test ids, such as 'text-input'. */
    name: string;
  };

/** The label above a field. Hidden from screen readers, as the field itself has the same name. */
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
