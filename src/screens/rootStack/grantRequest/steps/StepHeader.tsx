import { ProgressTivraHeader, type StackHeaderProps } from '@/shared/headers';
import { getFontFamily } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { getSteps } from './steps';
import { useRequestSnapshot } from './useStep';

/** Shows the progress through the request flow. */
export function StepHeader({ options, route, ...props }: StackHeaderProps) {
  const { colors, fontSize, lineHeight } = useTheme();
  const steps: string[] = getSteps(useRequestSnapshot());
  const headerTitleStyle = {
    ...getFontFamily('Inter', 'regular'),
    fontSize: fontSize[875],
    lineHeight: lineHeight[1500],
    color: colors.grey600,
  };
  return (
    <ProgressTivraHeader
      {...props}
      options={{ ...options, headerTitleStyle }}
      stepsValue={[steps.indexOf(route?.name ?? '') + 1, steps.length]}
      hideStepper={steps.length === 1}
    />
  );
}
