import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { testIdPrefix } from '../../../testIdPrefix';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { ORIENTATION_CARD } from './cardKinds';
import { SelectCardContext } from './SelectCardContext';

export interface SelectCardContentTextProps {
  title?: string;
  description?: string;
  caption?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function SelectCardContentText({
  title,
  description,
  caption,
  contentContainerStyle,
}: SelectCardContentTextProps) {
  const { orientation } = useContext(SelectCardContext);
  const layout =
    orientation === ORIENTATION_CARD.LANDSCAPE
      ? ({ flex: 1 } as const)
      : ({ marginHorizontal: '100' } as const);
  return (
    <View
      testID={`${testIdPrefix}selectCardContent-container`}
      gap="100"
      {...layout}
      style={contentContainerStyle}
    >
      {title ? (
        <Text testID={`${testIdPrefix}selectCardContent-title`} variant="bodyPlumpMd">
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text
          testID={`${testIdPrefix}selectCardContent-description`}
          variant="bodyNormalSm"
          color="neutralForegroundPowerful"
        >
          {description}
        </Text>
      ) : null}
      {caption ? (
        <Text
          testID={`${testIdPrefix}selectCardContent-caption`}
          variant="captionMd"
          color="neutralForegroundPowerful"
        >
          {caption}
        </Text>
      ) : null}
    </View>
  );
}
