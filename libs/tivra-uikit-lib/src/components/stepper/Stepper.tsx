import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { StepMark } from './StepMark';

export interface StepperProps {
  /** The steps' indexes, from 0. */
  data: readonly number[];
  /** The current step; fractional during a transition. */
  progress: SharedValue<number>;
}

/** A mark for each step; the current one is long and coloured. */
export function Stepper({ data, progress }: StepperProps) {
  const labels = useContext(ControlLabelsContext);
  const [current, setCurrent] = useState(0);
  useAnimatedReaction(
    () => Math.round(progress.get()),
    (next, last) => {
      if (next !== last) scheduleOnRN(setCurrent, next);
    },
  );
  return (
    <View
      accessible
      role="img"
      aria-label={labels.step(current + 1, data.length)}
      style={styles.row}
    >
      {data.map((step) => (
        <StepMark key={step} step={step} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
