import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { StepMark } from './StepMark';

export interface StepperProps {
  /** The steps' indexes, from 0. */
  data: readonly number[];
  /** The current step; between two indexes the mark is on its way. */
  progress: SharedValue<number>;
}

/** A mark for each step; the current one is long and coloured. */
export function Stepper({ data, progress }: StepperProps) {
  return (
    <View style={styles.row}>
      {data.map((step) => (
        <StepMark key={step} step={step} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
