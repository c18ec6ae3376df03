import { testIdPrefix } from '../../testIdPrefix';
import type { ColorName } from '../../theme';
import { Text, type TextProps, View } from '../primitives';

const testId = `${testIdPrefix}listItem-listItemRightText`;
const MAX_LENGTH = 12;

export interface ListItemRightTextProps {
  /** What is longer than 12 characters is dropped. */
  content?: string;
  /** Drops nothing: an amount without its end is another amount. */
  isWhole?: boolean;
  secondaryContent?: string;
  color?: ColorName;
  textDecorationLine?: TextProps['textDecorationLine'];
  /** What screen readers say for the content, where its colour or line says more. */
  'aria-label'?: string;
}

export function ListItemRightText({
  content,
  isWhole = false,
  secondaryContent,
  color,
  textDecorationLine,
  'aria-label': label,
}: ListItemRightTextProps) {
  return (
    <View style={{ marginLeft: 'auto' }}>
      <Text
        testID={testId}
        aria-label={label}
        variant="bodyPlumpMd"
        color={color}
        textAlign="right"
        fontVariant={['tabular-nums']}
        textDecorationLine={textDecorationLine}
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {isWhole ? content : content?.slice(0, MAX_LENGTH)}
      </Text>
      {secondaryContent && (
        <Text
          testID={`${testId}-secondarycontent`}
          variant="bodyNormalSm"
          color="neutralForegroundBase"
          textAlign="right"
          numberOfLines={1}
          ellipsizeMode="tail"
          marginTop="50"
        >
          {secondaryContent}
        </Text>
      )}
    </View>
  );
}
