import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, Text, View, type ViewProps } from '@qirv-uikit';
import { CaretRight, useTheme } from '@tivra-uikit';

interface BannerV2Props extends Omit<ViewProps, 'children'> {
  title: string;
  description: string;
  leftComponent?: ReactNode;
  arrow?: boolean;
  /** Full width, with square corners. */
  largeBanner?: boolean;
  textContainerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Banner above a page's content. */
export function BannerV2({
  title,
  description,
  leftComponent,
  arrow = true,
  largeBanner = false,
  textContainerStyle,
  onPress,
  ...rest
}: BannerV2Props) {
  const { colors } = useTheme();
  return (
    <Pressable
      testID="tivra-banner-v2"
      role={onPress && 'button'}
      accessible={onPress !== undefined}
      tabIndex={onPress ? 0 : -1}
      onPress={onPress}
    >
      <View
        flexDirection="row"
        alignItems="center"
        gap="spacing100"
        padding="spacing150"
        marginBottom="spacing350"
        borderRadius={largeBanner ? undefined : 'radii200'}
        backgroundColor="white"
        {...rest}
      >
        {leftComponent}
        <View flex={1} style={textContainerStyle}>
          <Text variant="headingXS" weight="bold" color="grey800" numberOfLines={2}>
            {title}
          </Text>
          <Text variant="bodyS1" weight="medium" color="grey700">
            {description}
          </Text>
        </View>
        {arrow && (
          <Icon testID="tivra-banner-v2-arrow" svg={CaretRight} size={20} color={colors.grey700} />
        )}
      </View>
    </Pressable>
  );
}
