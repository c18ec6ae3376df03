import { useRef, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle } from 'react-native';

import { useLocalization } from '@/core/localization';
import { type BottomModalV2Ref, Text } from '@qirv-uikit';

import { TextSheet } from './TextSheet';

export interface CollapsableDescriptionTextProps {
  /** Title of the sheet with the full text. */
  title: string;
  content?: string | null;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Called on every press, even if the text isn't truncated. */
  callback?: () => void;
}

/** Truncates a long text. A press opens a sheet with the full text. */
export function CollapsableDescriptionText({
  title,
  content,
  numberOfLines = 3,
  textStyle,
  callback,
}: CollapsableDescriptionTextProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const [isTruncated, setIsTruncated] = useState(false);

  if (!content) return null;
  return (
    <>
      <Pressable
        role={isTruncated ? 'button' : undefined}
        accessible={isTruncated || callback !== undefined}
        tabIndex={isTruncated ? 0 : -1}
        onPress={() => {
          if (isTruncated) sheet.current?.present();
          callback?.();
        }}
      >
        <Text
          variant="bodyM1"
          numberOfLines={isTruncated ? numberOfLines : undefined}
          onTextLayout={({ nativeEvent }) => {
            if (nativeEvent.lines.length > numberOfLines) setIsTruncated(true);
          }}
          style={textStyle}
        >
          {/* If truncated at a blank line, the last line would be a lone ellipsis. */}
          {isTruncated ? content.replace(/\n\s*\n/g, '\n') : content}
        </Text>
        {isTruncated && (
          <Text variant="bodyM1" weight="medium" textDecorationLine="underline">
            {i18n.t('additionalDateScreen.descriptionSeeMore')}
          </Text>
        )}
      </Pressable>
      <TextSheet
        ref={sheet}
        title={title}
        text={content}
        closeLabel={i18n.t('additionalDateScreen.closeButton')}
        onClose={() => sheet.current?.dismiss()}
      />
    </>
  );
}
