import type { ReactNode } from 'react';

import { BaseCard, type BaseCardProps, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface NoticeCardProps extends BaseCardProps {
  title: string;
  description: string;
  /** Shown before the texts. */
  icon?: ReactNode;
  /** Makes the card ignore presses. */
  closeButton?: boolean;
}

export function NoticeCard({
  title,
  description,
  icon,
  onPress,
  disabled = false,
  closeButton = false,
  style,
  ...rest
}: NoticeCardProps) {
  const { colors, lineHeight } = useTheme();
  return (
    <BaseCard
      {...rest}
      variant="copyCard"
      testID="tivra-notice-card"
      disabled={disabled}
      onPress={closeButton ? undefined : onPress}
      style={[{ backgroundColor: colors.grey100 }, style]}
    >
      {icon}
      <View flex={1} marginLeft={icon ? 'spacing150' : undefined}>
        <Text
          variant="bodyS1"
          weight="bold"
          marginBottom="spacing50"
          lineHeight={lineHeight.lineHeight65}
        >
          {title}
        </Text>
        <Text variant="bodyS1" marginTop="spacing50" lineHeight={lineHeight.lineHeight85}>
          {description}
        </Text>
      </View>
    </BaseCard>
  );
}
