import { useLocalization } from '@/core/localization';
import { ProgressTivraHeader, type StackHeaderProps } from '@/shared/headers';

import { getStepsValue } from './steps';
import { useNewRightOwner } from './useNewRightOwner';

/** Shows who is being declared, and the progress through the flow. */
export function StepHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const { newRightOwner, isChild } = useNewRightOwner();
  return (
    <ProgressTivraHeader
      {...props}
      title={i18n.t(isChild ? 'rightOwnerStack.childTitle' : 'rightOwnerStack.partnerTitle')}
      stepsValue={getStepsValue(newRightOwner, props.route?.name ?? '')}
    />
  );
}
