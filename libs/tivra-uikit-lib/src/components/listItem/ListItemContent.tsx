import type { ReactNode } from 'react';

import type { ColorName } from '../../theme';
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

export function ListItemContent({
  title,
  titleColor = 'neutralForegroundBase',
  description,
  tag,
  isMedium,
}: ListItemContentProps) {
  return (
    <View flex={1} gap={isMedium ? '50' : '0'}>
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
          color="neutralForegroundBalanced"
          numberOfLines={2}
          ellipsizeMode="tail"
        >
          {description}
        </Text>
      )}
    </View>
  );
}
