import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

const wanted = new URLSearchParams(location.search).get('section');

/** One titled block of the page of parts; `?section=Title` draws that block alone. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  if (wanted && wanted !== title) return null;
  return (
    <View style={styles.section} testID={`gallery-${title}`}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 16 },
  title: { fontSize: 13, color: '#61666B', fontFamily: 'Inter-SemiBold' },
});
