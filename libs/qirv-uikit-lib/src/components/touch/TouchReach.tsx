import { StyleSheet, View } from 'react-native';

/** Inside a small pressable: lets a browser's pointer reach it from `by` points around it. */
export function TouchReach({ by }: { by: number }) {
  return <View style={[styles.reach, { inset: -by }]} />;
}

const styles = StyleSheet.create({
  reach: { position: 'absolute' },
});
