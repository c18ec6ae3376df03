import { useUserDistribution } from '@/data/distributions';
import { DefaultTivraHeader, ProgressTivraHeader, type StackHeaderProps } from '@/shared/headers';

/** Shows the progress, unless there is nothing to share. */
function StepHeader({ step, ...props }: StackHeaderProps & { step: number }) {
  const { data } = useUserDistribution();
  if (data?.length === 0) return <DefaultTivraHeader {...props} />;
  return <ProgressTivraHeader {...props} stepsValue={[step, 3]} />;
}

export const stepHeader = (step: number) =>
  function SharingHeader(props: StackHeaderProps) {
    return <StepHeader {...props} step={step} />;
  };
