import type { StyleProp, TextStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { testIdPrefix } from '../../../testIdPrefix';
import { Icon } from '../../primitives/Icon';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import type { fieldTextColors } from '../fieldState';
import { errorIcon } from '../icons';

export interface HelperLineProps {
  helperText?: string;
  /** An SVG document. */
  helpIcon?: string;
  helpTextStyle?: StyleProp<TextStyle>;
  /** Anything truthy is an error. */
  isError?: unknown;
}

type Props = HelperLineProps &
  Pick<ReturnType<typeof fieldTextColors>, 'helpTextProps'> & { id: string };

/** The helper text below a field. Screen readers announce an error when it appears. */
export function HelperLine({
  id,
  helperText,
  helpIcon,
  helpTextStyle,
  isError,
  helpTextProps,
}: Props) {
  if (!helperText) return null;
  const icon = isError ? errorIcon : helpIcon;
  return (
    <View flexDirection="row" alignItems="center" marginTop="100">
      {icon ? (
        <Icon
          svg={icon}
          size={16}
          color={isError ? 'inputForegroundHelper-textError' : 'neutralForegroundBalanced'}
          marginHorizontal="50"
        />
      ) : null}
      <Animated.View
        entering={FadeIn.duration(300)}
        exiting={FadeOut.duration(300)}
        style={{ flex: 1 }}
      >
        <Text
          variant="captionMd"
          color={isError ? 'inputForegroundHelper-textError' : helpTextProps.color}
          style={helpTextStyle}
          nativeID={id}
          role={isError ? 'alert' : undefined}
          testID={`${testIdPrefix}text-input-helper-text`}
        >
          {helperText}
        </Text>
      </Animated.View>
    </View>
  );
}
