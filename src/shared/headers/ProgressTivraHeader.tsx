import { View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { DefaultTivraHeader, type DefaultTivraHeaderProps } from './DefaultTivraHeader';
import { Stepper } from './Stepper';

export interface ProgressTivraHeaderProps extends DefaultTivraHeaderProps {
  /** [current, total], counted from 1; empty on screens that are no step. */
  stepsValue: readonly number[];
  hideStepper?: boolean;
  /** Of the filled bars. */
  activeTintColor?: string;
}

function stepTitle(title: string, stepsValue: readonly number[]) {
  const [current, total] = stepsValue;
  if (stepsValue.length !== 2) return '';
  return total === 1 ? title : `${title} : ${current}/${total}`;
}

/** Tells where the user stands in a flow of several screens. */
export function ProgressTivraHeader({
  stepsValue,
  hideStepper = false,
  activeTintColor,
  title,
  options,
  ...rest
}: ProgressTivraHeaderProps) {
  const { colors } = useTheme();
  const routeTitle = typeof options?.headerTitle === 'string' ? options.headerTitle : '';
  const [current, total] = stepsValue;
  return (
    <View backgroundColor="mainBackground">
      <DefaultTivraHeader
        title={stepTitle(title ?? routeTitle, stepsValue)}
        options={options}
        {...rest}
      />
      {!hideStepper && (
        <Stepper
          color={activeTintColor ?? colors.grey800}
          activeStepIndex={current}
          totalSteps={total}
        />
      )}
    </View>
  );
}
