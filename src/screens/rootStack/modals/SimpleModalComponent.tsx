import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { usePageFooter } from '@/shared/hooks';
import { Button, getFontFamily, Text, useScreenSpacing } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Layout of a full-page question: texts at the top, buttons at the bottom. */
export function ModalPage({
  texts,
  children,
}: {
  texts: (string | undefined)[];
  children: ReactNode;
}) {
  const { fontSize, lineHeight } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const text = {
    ...getFontFamily('Inter', 'regular'),
    fontSize: fontSize.fontSize85,
    lineHeight: lineHeight.lineHeight90,
  };
  return (
    <View style={[styles.page, { paddingHorizontal: margin, paddingBottom: bottom + 16 }]}>
      <View style={styles.texts}>
        {texts.filter(Boolean).map((line, index) => (
          <Text key={line} color={index === 0 ? 'grey800' : 'grey600'} style={text}>
            {line}
          </Text>
        ))}
      </View>
      <View onLayout={usePageFooter()} style={styles.buttons}>
        {children}
      </View>
    </View>
  );
}

type SimpleModalProps = {
  content: string;
  secondaryContent?: string;
  primaryLabel?: string;
  secondaryLabel?: string;
  primaryCallback?: () => void;
  secondaryCallback?: () => void;
  isButtonLoading?: boolean;
};

export function SimpleModalComponent({
  content,
  secondaryContent,
  primaryLabel,
  secondaryLabel,
  primaryCallback,
  secondaryCallback,
  isButtonLoading = false,
}: SimpleModalProps) {
  return (
    <ModalPage texts={[content, secondaryContent]}>
      {primaryLabel && primaryCallback && (
        <Button
          label={primaryLabel}
          isLoading={isButtonLoading}
          testID="tivra-component-simple-modal-primary-cta"
          onPress={primaryCallback}
        />
      )}
      {secondaryLabel && secondaryCallback && (
        <Button
          type="tertiary"
          label={secondaryLabel}
          testID="tivra-component-simple-modal-secondary-cta"
          onPress={secondaryCallback}
        />
      )}
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  texts: { flex: 1, gap: 16, paddingTop: 16 },
  buttons: { gap: 16 },
});
