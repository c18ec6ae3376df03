import type { StyleProp, TextStyle } from 'react-native';

import { getFontWeight, Text, type TextProps, View, type ViewProps } from '@tivra-uikit';

import { parseMarkdown, type Block } from './parseMarkdown';

export interface MarkdownProps extends Omit<ViewProps, 'children'> {
  text: string;
  /** Variant of the body text. */
  variant?: TextProps['variant'];
  color?: TextProps['color'];
  linkStyle?: StyleProp<TextStyle>;
  onLinkPress?: (url: string) => void;
}

/** Renders the Markdown that the gateway sends: headings, lists, emphasis and links. */
export function Markdown({
  text,
  variant = 'bodyNormalMd',
  color = 'neutralForegroundPowerful',
  linkStyle,
  onLinkPress,
  ...rest
}: MarkdownProps) {
  const renderBlock = ({ kind, spans }: Block) => {
    const isHeading = kind === 'heading';
    const textProps = isHeading
      ? ({ variant: 'titleSm', color: 'neutralForegroundBase' } as const)
      : { variant, color };
    return (
      <Text {...textProps} role={isHeading ? 'heading' : undefined} flexShrink={1}>
        {spans.map(({ text: content, isBold, isItalic, url }, index) => (
          <Text
            key={index}
            {...textProps}
            color={url ? 'neutralForegroundBase' : textProps.color}
            textDecorationLine={url ? 'underline' : 'none'}
            style={[
              isBold && !isHeading && getFontWeight('Inter', 'semi-bold'),
              isItalic && { fontStyle: 'italic' },
              url && linkStyle,
            ]}
            onPress={url && onLinkPress ? () => onLinkPress(url) : undefined}
          >
            {content}
          </Text>
        ))}
      </Text>
    );
  };

  return (
    <View {...rest}>
      {parseMarkdown(text).map((block, index) =>
        block.kind === 'item' ? (
          <View
            key={index}
            flexDirection="row"
            gap="100"
            marginTop="50"
            marginLeft={block.depth ? '200' : '0'}
          >
            <Text variant={variant} color={color}>
              {block.marker}
            </Text>
            {renderBlock(block)}
          </View>
        ) : (
          <View key={index} marginTop={index > 0 ? '150' : '0'}>
            {renderBlock(block)}
          </View>
        ),
      )}
    </View>
  );
}
