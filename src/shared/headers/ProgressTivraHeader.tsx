import { useContext } from 'react';

import { View } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

import { DefaultTivraHeader, type DefaultTivraHeaderProps } from './DefaultTivraHeader';
import { Stepper } from './Stepper';

export interface ProgressTivraHeaderProps extends DefaultTivraHeaderProps {
  /** [current, total], counted from 1; empty on screens that are not a step. */
  stepsValue: readonly number[];
  hideStepper?: boolean;
  /** Colour of the filled bars. */
  activeTintColor?: string;
}

/** A header that shows the progress in a flow of several screens. */
export function ProgressTivraHeader({
  stepsValue,
  hideStepper = false,
  activeTintColor,
  title,
  options,
  ...rest
}: ProgressTivraHeaderProps) {
  const { colors } = useTheme();
  const { step } = useContext(ControlLabelsContext);
  const routeTitle = typeof options?.headerTitle === 'string' ? options.headerTitle : '';
  const [current = 0, total = 0] = stepsValue;
  const name = total > 0 ? (title ?? routeTitle) : '';
  const isOneOfSeveral = total > 1;
  return (
    <View backgroundColor="mainBackground">
      <DefaultTivraHeader
        title={isOneOfSeveral ? `${name} : ${current}/${total}` : name}
        titleLabel={isOneOfSeveral ? `${name}, ${step(current, total)}` : undefined}
        options={options}
        {...rest}
      />
      {!hideStepper && (
        <Stepper
          color={activeTintColor ?? colors.grey800}
          activeStepIndex={current}
          totalSteps={total || undefined}
        />
      )}
    </View>
  );
}
