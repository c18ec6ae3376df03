import { createBox, type BoxProps } from '@shopify/restyle';
import { useContext } from 'react';
import {
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type TouchableOpacityProps,
} from 'react-native';

import { ControlLabelsContext } from '@tivra-uikit/ControlLabelsContext';

import { chevronRightIcon } from '../../icons';
import { testId } from '../../testId';
import { useTheme, type KitTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View } from '../primitives';

// On native, it ignores `role`: use `accessibilityRole`.
const Touchable = createBox<KitTheme, TouchableOpacityProps>(TouchableOpacity);

export interface MenuItemProps
  extends BoxProps<KitTheme>, Omit<TouchableOpacityProps, keyof BoxProps<KitTheme>> {
  title: string;
  description?: string;
  /** An SVG document. */
  icon?: string;
  iconSize?: number;
  /** Widens the gap after the icon. */
  bigMargin?: boolean;
  /** Shows an attention dot after the title. */
  highlight?: boolean;
  hideArrow?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
}

/** A row of a navigation or settings menu. */
export function MenuItem({
  title,
  description,
  icon,
  iconSize = 36,
  bigMargin = false,
  highlight = false,
  hideArrow = false,
  titleStyle,
  descriptionStyle,
  ...rest
}: MenuItemProps) {
  const { attention } = useContext(ControlLabelsContext);
  const { colors, fontSize, lineHeight } = useTheme();
  return (
    <Touchable
      accessibilityRole="button"
      activeOpacity={0.6}
      testID={testId('menu-item')}
      width="100%"
      backgroundColor="white"
      {...rest}
    >
      <View
        width="100%"
        paddingVertical="spacing200"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
      >
        <View flex={1} flexDirection="row" alignItems="center">
          {icon && (
            <View marginRight={bigMargin ? 'spacing300' : 'spacing200'}>
              <Icon svg={icon} size={iconSize} />
            </View>
          )}
          <View flex={1} marginRight="spacing200" justifyContent="center">
            <View flexDirection="row" alignItems="center">
              <Text
                numberOfLines={2}
                maxFontSizeMultiplier={1.7}
                flexShrink={1}
                color="grey800"
                fontSize={fontSize.fontSize100}
                lineHeight={lineHeight.lineHeight100}
                weight="medium"
                style={titleStyle}
              >
                {title}
              </Text>
              {highlight && (
                <View
                  role="img"
                  aria-label={attention}
                  width={10}
                  height={10}
                  marginLeft="spacing75"
                  backgroundColor="brandblue"
                  borderRadius="radii1000"
                />
              )}
            </View>
            {!!description && (
              <Text
                numberOfLines={1}
                color="grey600"
                fontSize={fontSize.fontSize85}
                weight="regular"
                style={descriptionStyle}
              >
                {description}
              </Text>
            )}
          </View>
        </View>
        {!hideArrow && <Icon svg={chevronRightIcon} size={22} color={colors.grey500} />}
      </View>
    </Touchable>
  );
}
