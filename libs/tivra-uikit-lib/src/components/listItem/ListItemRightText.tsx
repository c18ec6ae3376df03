import { testIdPrefix } from '../../testIdPrefix';
import type { ColorName } from '../../theme';
import { Text, type TextProps, View } from '../primitives';

const testId = `${testIdPrefix}listItem-listItemRightText`;
const MAX_LENGTH = 12;

export interface ListItemRightTextProps {
  /** Cut off after 12 characters. */
  content?: string;
  /** Never cuts off the content: an amount without its end is a different amount. */
  neverTruncate?: boolean;
  secondaryContent?: string;
  color?: ColorName;
  textDecorationLine?: TextProps['textDecorationLine'];
  /** Screen reader label, for content whose colour or strikethrough has a meaning. */
  'aria-label'?: string;
}

export function ListItemRightText({
  content,
  neverTruncate = false,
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
        {neverTruncate ? content : content?.slice(0, MAX_LENGTH)}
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
