import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

import { testId } from '../../../testId';
import { View, type ViewProps } from '../../primitives';
import { RadioControllerContext } from './RadioControllerContext';

export interface RadioControllerProps<Values extends FieldValues>
  extends Omit<UseControllerProps<Values>, 'disabled'>, ViewProps {
  disable?: boolean;
}

/** A group of radio buttons, bound to one field of the screen's form. */
export function RadioController<Values extends FieldValues = FieldValues>({
  name,
  control,
  rules,
  defaultValue,
  shouldUnregister,
  disable,
  children,
  ...rest
}: RadioControllerProps<Values>) {
  const { field } = useController({ name, control, rules, defaultValue, shouldUnregister });
  const [isDisabledByChild, setIsDisabledByChild] = useState(false);

  const writeInitialValue = useEffectEvent(() => field.onChange(field.value));
  useEffect(() => {
    writeInitialValue();
  }, []);

  return (
    <View role="radiogroup" testID={testId('radio-controller')} {...rest}>
      <RadioControllerContext
        value={{
          value: field.value,
          disable: disable ?? isDisabledByChild,
          setValue: field.onChange,
          setDisable: setIsDisabledByChild,
        }}
      >
        {children}
      </RadioControllerContext>
    </View>
  );
}
