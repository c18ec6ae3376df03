import type { ReactNode } from 'react';

import { BaseCard, type BaseCardProps, getFontFamily, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface NoticeCardProps extends BaseCardProps {
  title: string;
  description: string;
  /** Stands before the texts. */
  icon?: ReactNode;
  /** The card can be closed, and so does nothing when pressed. */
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
  const { colors, fontFamily, lineHeight } = useTheme();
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
          marginBottom="spacing50"
          lineHeight={lineHeight.lineHeight65}
          {...getFontFamily(fontFamily.inter, 'bold')}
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
