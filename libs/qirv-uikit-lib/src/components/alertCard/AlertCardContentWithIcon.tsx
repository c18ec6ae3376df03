import type { StyleProp, TextStyle } from 'react-native';

import { useRoomForText, useRowWrap } from '@tivra-uikit/utils/largerText';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Icon } from '../icon';
import { Text, View, type ViewProps } from '../primitives';

export interface AlertCardContentWithIconProps extends ViewProps {
  /** An SVG document, drawn before the title. */
  icon?: string;
  title?: string;
  /** Right-aligned next to the title; ignored without one. */
  amount?: string;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
}

/** For results that arrive while the screen is open: screen readers announce them. */
export function AlertCardContentWithIcon({
  icon,
  title,
  amount,
  description,
  descriptionStyle,
  children,
  ...rest
}: AlertCardContentWithIconProps) {
  const { spacing } = useTheme();
  const roomForText = useRoomForText();
  const rowWrap = useRowWrap();
  return (
    <View width="100%" alignItems="flex-start" {...rest}>
      {!!title && (
        <View
          width="100%"
          flexDirection="row"
          flexWrap={rowWrap}
          alignItems="center"
          paddingBottom="spacing100"
        >
          {icon && <Icon svg={icon} size={spacing.spacing250} marginRight="spacing50" />}
          <Text
            variant="bodyM1"
            weight="medium"
            {...roomForText}
            numberOfLines={2}
            ellipsizeMode="tail"
            role="alert"
          >
            {title}
          </Text>
          {!!amount && (
            <Text
              role="alert"
              variant="bodyM1"
              weight="medium"
              paddingLeft="spacing100"
              style={{ marginLeft: 'auto' }}
              testID={testId('alert-card-with-content-amount')}
            >
              {amount}
            </Text>
          )}
        </View>
      )}
      {!!description && (
        <Text variant="bodyS1" color="grey700" role="alert" style={descriptionStyle}>
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}
