import type { StyleProp, TextStyle } from 'react-native';

import { useRowWrap } from '@tivra-uikit/utils/largerText';

import { Text, View, type ViewProps } from '../primitives';

export interface DisplayInputTextProps extends ViewProps {
  labelText: string;
  inputText?: string;
  helperText?: string;
  /** Keeps the label on one line. */
  labelEllipsis?: boolean;
  /** Keeps the value on one line. */
  inputEllipsis?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  helperStyle?: StyleProp<TextStyle>;
  badgeLabel?: string;
  badgeColor?: string;
  badgeLabelColor?: string;
}

/** Read-only value, laid out like a filled-in field. */
export function DisplayInputText({
  labelText,
  inputText,
  helperText,
  labelEllipsis = false,
  inputEllipsis = false,
  labelStyle,
  inputStyle,
  helperStyle,
  badgeLabel,
  badgeColor,
  badgeLabelColor,
  children,
  ...rest
}: DisplayInputTextProps) {
  const rowWrap = useRowWrap();
  return (
    <View backgroundColor="mainBackground" {...rest}>
      <View flexDirection="row" flexWrap={rowWrap}>
        <View flexShrink={1}>
          <Text
            variant="bodyM1"
            color="grey600"
            marginBottom="spacing25"
            ellipsizeMode="tail"
            numberOfLines={labelEllipsis ? 1 : undefined}
            style={labelStyle}
          >
            {labelText}
          </Text>
        </View>
        {!!badgeLabel && (
          <View
            alignSelf="center"
            borderRadius="radii100"
            paddingHorizontal="spacing100"
            paddingVertical="spacing50"
            marginLeft="spacing75"
            style={{ backgroundColor: badgeColor }}
          >
            <Text variant="captionM2" style={{ color: badgeLabelColor }}>
              {badgeLabel}
            </Text>
          </View>
        )}
      </View>
      <View flexDirection="row" flexWrap="wrap">
        <Text
          variant="bodyM1"
          marginBottom="spacing25"
          ellipsizeMode="tail"
          numberOfLines={inputEllipsis ? 1 : undefined}
          flexShrink={1}
          minWidth={0}
          style={inputStyle}
        >
          {inputText}
        </Text>
        {children}
      </View>
      {!!helperText && (
        <Text variant="captionM1" color="grey600" style={helperStyle}>
          {helperText}
        </Text>
      )}
    </View>
  );
}
