import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@qirv-uikit';

interface SnackbarActionProps {
  label: string;
  onPress: () => void;
  testID?: string;
}

/** Action button of a snackbar. */
export const SnackbarAction = ({ label, onPress, testID }: SnackbarActionProps) => (
  <Pressable
    role="button"
    testID={testID}
    onPress={onPress}
    style={({ pressed }) => [styles.action, { opacity: pressed ? 0.6 : 1 }]}
  >
    <Text color="white" weight="bold">
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  action: { justifyContent: 'center', minWidth: 44, marginLeft: 'auto', padding: 16 },
});
