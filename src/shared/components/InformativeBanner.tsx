import type { ReactNode } from 'react';
import { Text as NativeText, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getFontFamily, Text, View } from '@qirv-uikit';

export interface InformativeBannerProps {
  content?: string;
  /** Shown before `content`, on a line of its own. */
  boldContent?: string;
  /** Replaces the texts. */
  children?: ReactNode;
  contentStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  boldContentStyle?: StyleProp<TextStyle>;
}

export function InformativeBanner({
  content,
  boldContent,
  children,
  contentStyle,
  containerStyle,
  boldContentStyle,
}: InformativeBannerProps) {
  return (
    <View
      backgroundColor="blue100"
      borderRadius="radii100"
      padding="spacing150"
      style={containerStyle}
    >
      {children ?? (
        <Text variant="bodyS1" style={contentStyle}>
          {boldContent && (
            <NativeText style={[getFontFamily('Inter', 'medium'), boldContentStyle]}>
              {boldContent}
              {'\n'}
            </NativeText>
          )}
          {content}
        </Text>
      )}
    </View>
  );
}
