import { StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { Icon, pencilIcon, Text } from '@qirv-uikit';
import { ControlPressable } from '@tivra-uikit';

interface EditableHeadingProps {
  lines: string[];
  /** Omit while the section is being edited. */
  onEdit?: () => void;
}

/** Heading of a section that is a form first, and read-only once saved. */
export function EditableHeading({ lines, onEdit }: EditableHeadingProps) {
  const { i18n } = useLocalization();
  const title = lines.join(' ');
  return (
    <View style={styles.row}>
      <View role="heading" aria-level={2} aria-label={title} style={styles.lines}>
        {lines.map((line) => (
          <Text key={line} variant="bodyM1" weight="bold">
            {line}
          </Text>
        ))}
      </View>
      {onEdit && (
        <ControlPressable
          testID="tivra-edit"
          role="button"
          aria-label={`${i18n.t('deliveryAddressSettings.editCTA')} ${title}`}
          hitSlop={12}
          onPress={onEdit}
        >
          <Icon svg={pencilIcon} size={24} />
        </ControlPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  lines: { flex: 1 },
});
