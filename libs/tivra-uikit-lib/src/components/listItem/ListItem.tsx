import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { testIdPrefix } from '../../testIdPrefix';
import { useRowWrap } from '../../utils/largerText';
import { View } from '../primitives';

export const ListItemSize = { SMALL: 'small', MEDIUM: 'medium' } as const;
export type ListItemSize = (typeof ListItemSize)[keyof typeof ListItemSize];

export interface ListItemProps {
  size?: ListItemSize;
  onPress?: () => void;
  leftComponent?: ReactNode;
  content?: ReactNode;
  rightComponent?: ReactNode;
}

/** Row with a left part, a content and a right part. */
export function ListItem({
  size = ListItemSize.MEDIUM,
  onPress,
  leftComponent,
  content,
  rightComponent,
}: ListItemProps) {
  const rowWrap = useRowWrap();
  return (
    <Pressable
      testID={`${testIdPrefix}listItem`}
      role={onPress ? 'button' : undefined}
      accessible={Boolean(onPress)}
      tabIndex={onPress ? undefined : -1}
      onPress={onPress}
    >
      <View
        width="100%"
        flexDirection="row"
        flexWrap={rowWrap}
        alignItems="center"
        gap="200"
        paddingHorizontal="200"
        paddingVertical={size === ListItemSize.MEDIUM ? '150' : '25'}
      >
        {leftComponent}
        {content}
        {rightComponent}
      </View>
    </Pressable>
  );
}
