/*
 * Draws one slot of a document field: a bordered row with either a document and its delete button
 * or a dashed placeholder with a label. Whether `file` is set decides the border, icon, text and
 * delete button, so the parent controls what is shown and no state is kept here. Presses go up
 * through the two callbacks, and both buttons are off while the slot is disabled.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { checkIcon, crossCircleIcon, Icon, receiptIcon, Text } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

export interface FileSectionProps {
  /** Undefined for the empty slot. */
  file?: { name?: string | null };
  isDisabled?: boolean;
  /** Text of the empty slot. */
  customLabel?: string;
  /** Links the field's error message to this slot: see `useErrorAccessibility`. */
  errorProps?: object;
  /**
   * Only a filled slot shows the button that calls this, so the empty slot can omit it.
   */
  onDeleteFile?: () => void;
  handleImportOrTakePhoto: () => void;
}

/** One slot of a document field. */
export function FileSection({
  file,
  isDisabled = false,
  customLabel,
  errorProps,
  onDeleteFile,
  handleImportOrTakePhoto,
}: FileSectionProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { clear } = useContext(ControlLabelsContext);
  // `??` falls back to the translated text for null or undefined only. A filled slot shows its
  // file name instead.
  const label = customLabel ?? i18n.t('personalInformationFormScreen.fileImportButtonLabel');

  // The delete button sits beside the import button, not inside it, so deleting doesn't also open
  // the import. `errorProps` comes after `onPress` and could override it, but not `style`, which
  // follows.
  return (
    <View
      style={[
        styles.slot,
        {
          borderColor: colors.grey300,
          borderStyle: file ? 'solid' : 'dashed',
          backgroundColor: isDisabled ? colors.grey100 : colors.white,
        },
      ]}
    >
      <Pressable
        testID="tivra-import-file"
        role="button"
        disabled={isDisabled}
        onPress={handleImportOrTakePhoto}
        {...errorProps}
        style={({ pressed }) => [styles.file, pressed && { backgroundColor: colors.grey100 }]}
      >
        {file ? (
          <Icon svg={checkIcon} size={24} color={colors.green500} />
        ) : (
          <Icon svg={receiptIcon} size={32} color={colors.grey700} />
        )}
        <Text variant="bodyS2" numberOfLines={2} ellipsizeMode="tail" flex={1}>
          {file ? file.name : label}
        </Text>
      </Pressable>
      {file && (
        <Pressable
          testID="tivra-delete-file"
          role="button"
          aria-label={`${clear} ${file.name ?? ''}`}
          disabled={isDisabled}
          onPress={onDeleteFile}
          style={styles.delete}
        >
          <Icon svg={crossCircleIcon} size={24} color={colors.grey500} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The inner radius of 11 is the slot's 12 minus its border of 1, so the pressed background follows
 * the inside of the border.
 */
const styles = StyleSheet.create({
  slot: { flexDirection: 'row', minHeight: 72, borderWidth: 1, borderRadius: 12 },
  file: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 11,
  },
  delete: { alignItems: 'center', justifyContent: 'center', width: 56 },
});
