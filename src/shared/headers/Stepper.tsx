import { useScreenSpacing, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface StepperProps {
  /** Colour of the filled bars. */
  color: string;
  /** Counted from 1. */
  activeStepIndex?: number;
  totalSteps?: number;
}

/** One bar for each step, filled up to the current one. */
export function Stepper({ color, activeStepIndex = 0, totalSteps = 1 }: StepperProps) {
  const { colors, spacing } = useTheme();
  const { margin } = useScreenSpacing();
  return (
    <View
      flexDirection="row"
      height={4}
      marginTop="spacing100"
      style={{ marginHorizontal: margin - spacing.spacing100 }}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        <View
          key={index}
          flex={1}
          marginHorizontal="spacing50"
          borderRadius="radii1000"
          style={{ backgroundColor: index < activeStepIndex ? color : colors.grey200 }}
        />
      ))}
    </View>
  );
}
