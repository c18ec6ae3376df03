import { Pressable, StyleSheet, View } from 'react-native';

import { Spinner } from './Spinner';

export interface ShutterButtonProps {
  testID: string;
  'aria-label': string;
  isDisabled: boolean;
  /** A photo is being taken. */
  isBusy: boolean;
  onPress: () => void;
}

export function ShutterButton({ isDisabled, isBusy, ...rest }: ShutterButtonProps) {
  if (isBusy) {
    return (
      <View style={styles.frame}>
        <Spinner />
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      disabled={isDisabled}
      style={[styles.frame, styles.ring, isDisabled && styles.disabled]}
      {...rest}
    >
      <View style={styles.disc} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Same size for shutter and spinner, so that the preview above doesn't move.
  frame: { width: 69, height: 69, alignItems: 'center', justifyContent: 'center' },
  ring: { borderRadius: 35, borderWidth: 4, borderColor: 'rgba(255, 255, 255, 0.75)' },
  disabled: { opacity: 0.4 },
  disc: { width: 53, height: 53, borderRadius: 27, backgroundColor: '#FFFFFF' },
});
