import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { controlKeys } from '@tivra-uikit/components/fields/controlKeys';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Text, View } from '../primitives';
import { BaseCard, type BaseCardProps } from './BaseCard';

export interface OptionCardProps extends BaseCardProps {
  isSelected?: boolean;
  title?: string;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  description?: string;
  secondaryInformation?: string;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  secondaryInformationStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Radio option; the selected one has a dark border. */
export function OptionCard({
  isSelected = false,
  title,
  iconLeft,
  iconRight,
  description,
  secondaryInformation,
  titleStyle,
  descriptionStyle,
  secondaryInformationStyle,
  containerStyle,
  style,
  ...rest
}: OptionCardProps) {
  const { borders, colors, radii, spacing } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const { grey100, white } = colors;
  const tint = useAnimatedStyle(() => ({
    backgroundColor: withSpring(isPressed ? grey100 : white),
  }));

  return (
    <BaseCard
      variant="optionCard"
      borderRadius="radii100"
      testID={testId('option-card')}
      role="radio"
      aria-checked={isSelected}
      {...controlKeys}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      {...rest}
      style={[
        {
          borderColor: isSelected ? colors.grey800 : colors.grey300,
          backgroundColor: isSelected ? colors.grey800 : colors.white,
        },
        style,
      ]}
    >
      <Animated.View
        style={[
          styles.inside,
          {
            padding: spacing.spacing200,
            borderWidth: borders.borderRegular,
            borderColor: isSelected ? colors.grey800 : colors.white,
            borderRadius: radii.radii100,
          },
          tint,
          containerStyle,
        ]}
      >
        <View flex={1}>
          <View flexDirection="row" alignItems="center">
            {iconLeft}
            {!!title && (
              <Text
                variant="bodyM2"
                weight={isSelected ? 'bold' : 'medium'}
                flex={1}
                numberOfLines={1}
                paddingHorizontal="spacing125"
                style={titleStyle}
              >
                {title}
              </Text>
            )}
            {iconRight}
          </View>
          {!!description && (
            <Text variant="bodyM2" marginTop="spacing100" style={descriptionStyle}>
              {description}
            </Text>
          )}
          {!!secondaryInformation && (
            <Text
              variant="bodyS2"
              color="grey600"
              fontStyle="italic"
              marginTop="spacing100"
              style={secondaryInformationStyle}
            >
              {secondaryInformation}
            </Text>
          )}
        </View>
      </Animated.View>
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  inside: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
});
