import { Pressable } from 'react-native';

import { Text } from '@qirv-uikit';

/** At the end of a notice that something has failed. */
export function RetryLink({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" hitSlop={12} onPress={onPress}>
      <Text variant="bodyS1" color="white" textDecorationLine="underline">
        {label}
      </Text>
    </Pressable>
  );
}
