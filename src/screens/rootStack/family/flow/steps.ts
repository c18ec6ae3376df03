import type { NewRightOwner } from '@/data/profile';

export type FlowParams = {
  RightOwnerMaritalStatus: undefined;
  RightOwnerForm: undefined;
  RightOwnerFileUpload: undefined;
  RightOwnerValidation: undefined;
};

type Step = keyof FlowParams;

function listSteps({ rightOwnerType, isLastChild }: NewRightOwner): Step[] {
  if (rightOwnerType !== 'CHILD') {
    return ['RightOwnerMaritalStatus', 'RightOwnerForm', 'RightOwnerFileUpload'];
  }
  const steps: Step[] = ['RightOwnerForm', 'RightOwnerFileUpload'];
  return isLastChild ? steps : [...steps, 'RightOwnerValidation'];
}

/** [current, total], 1-based. Empty if the screen isn't a step. */
export function getStepsValue(rightOwner: NewRightOwner, screen: string): number[] {
  const steps = listSteps(rightOwner);
  const index = steps.findIndex((step) => step === screen);
  return index < 0 ? [] : [index + 1, steps.length];
}
