import { useState } from 'react';

import { useSubventionRequestHandlerInfos } from '@/data/grants';
import { ProgressTivraHeader, type StackHeaderProps } from '@/shared/headers';
import { getFontFamily } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { getSteps } from './steps';

/** Counts the steps of a request. They stay as they were while a finished request leaves. */
export function StepHeader({ options, route, ...props }: StackHeaderProps) {
  const { colors, fontSize, lineHeight } = useTheme();
  const { subventionRequestHandlerInfos: request = {} } = useSubventionRequestHandlerInfos();
  const [steps] = useState<string[]>(() => getSteps(request));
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
