import { Pressable, StyleSheet, Text } from 'react-native';

/** A plain button that makes a part appear. */
export function Opener({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.opener, pressed && styles.pressed]}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  opener: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '#F2F1F6',
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: 15, color: '#1A1B1D', fontFamily: 'Inter-Medium' },
});
