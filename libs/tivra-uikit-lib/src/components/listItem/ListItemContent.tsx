import type { ReactNode } from 'react';

import type { ColorName } from '../../theme';
import { textGrowth } from '../../utils/largerText';
import { Text, View } from '../primitives';

export interface ListItemContentProps {
  title: string;
  titleColor?: ColorName;
  description?: string;
  /** After the title. */
  tag?: ReactNode;
  /** Sets the description off from the title. */
  isMedium?: boolean;
}

/** What large text needs beside an icon before the row's right end goes below it. */
const WIDTH = 200;

export function ListItemContent({
  title,
  titleColor = 'neutralForegroundBase',
  description,
  tag,
  isMedium,
}: ListItemContentProps) {
  return (
    <View
      flexGrow={1}
      flexShrink={1}
      flexBasis={WIDTH * (textGrowth() - 1)}
      gap={isMedium ? '50' : '0'}
    >
      <View flexDirection="row" alignItems="center" gap="50">
        <Text
          variant="bodyNormalMd"
          color={titleColor}
          numberOfLines={1}
          ellipsizeMode="tail"
          flex={1}
        >
          {title}
        </Text>
        {tag}
      </View>
      {description && (
        <Text
          variant="bodyNormalSm"
          color="neutralForegroundPowerful"
          numberOfLines={2}
          ellipsizeMode="tail"
        >
          {description}
        </Text>
      )}
    </View>
  );
}
