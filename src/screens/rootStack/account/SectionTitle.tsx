import { StyleSheet } from 'react-native';

import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export function SectionTitle({ title }: { title: string }) {
  const { fontSize } = useTheme();
  const font = { ...getFontFamily('Inter', 'medium'), fontSize: fontSize.fontSize75 };
  return (
    <Text role="heading" color="grey600" style={[styles.title, font]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginBottom: 8, letterSpacing: 0.4, textTransform: 'uppercase' },
});
