import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTheme } from '@tivra-uikit';

/** Blocks the screen during a sign-out. */
export function SigningOut() {
  const { colors } = useTheme();
  return (
    <View style={styles.cover}>
      <ActivityIndicator size="large" color={colors.brand} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
