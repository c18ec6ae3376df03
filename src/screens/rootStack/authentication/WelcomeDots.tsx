import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { PaginationItem } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface WelcomeDotsProps {
  length: number;
  progress: SharedValue<number>;
}

export function WelcomeDots({ length, progress }: WelcomeDotsProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <PaginationItem
          key={index}
          index={index}
          length={length}
          animValue={progress}
          backgroundColor={colors.white}
          containerStyle={styles.ring}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  ring: { borderWidth: 0, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
