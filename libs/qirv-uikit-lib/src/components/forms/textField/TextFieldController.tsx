import { useEffect, useEffectEvent, useRef } from 'react';
import {
  useController,
  type FieldPath,
  type FieldValues,
  type UseControllerProps,
} from 'react-hook-form';

import { TextField, type TextFieldProps } from './TextField';

export interface TextFieldControllerProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
>
  extends
    Omit<TextFieldProps, 'defaultValue' | 'value' | 'onBlur'>,
    Omit<UseControllerProps<Values, Name>, 'disabled'> {
  /** Computes the value to store from the previous one and the new input. */
  formatter?: (previous: string, text: string) => string;
  /** Once the text has this length, every change triggers validation. */
  validationLength?: number;
  /** The `trigger` function of the form. */
  trigger?: (name: Name) => Promise<boolean>;
  /** Called when that validation passes. */
  onValid?: () => void;
}

/** A text field bound to one field of the screen's form. */
export function TextFieldController<
  Values extends FieldValues = FieldValues,
  Name extends FieldPath<Values> = FieldPath<Values>,
>({
  name,
  control,
  rules,
  defaultValue,
  shouldUnregister,
  formatter,
  validationLength,
  trigger,
  onValid,
  onChangeText,
  ...rest
}: TextFieldControllerProps<Values, Name>) {
  const { field } = useController({ name, control, rules, defaultValue, shouldUnregister });
  // Never undefined: the input would keep its text when the form is reset.
  const value = String(field.value ?? '');

  const handleValid = useEffectEvent(() => onValid?.());
  const lastValue = useRef(value);
  useEffect(() => {
    // Skip the initial value: validating a prefilled form could move the focus.
    if (value === lastValue.current) return;
    lastValue.current = value;
    if (!value || !trigger || validationLength === undefined) return;
    if (value.length < validationLength) return;
    void trigger(name).then((isValid) => {
      if (isValid) handleValid();
    });
  }, [value, name, validationLength, trigger]);

  return (
    <TextField
      {...rest}
      value={value}
      onChangeText={(text) => {
        field.onChange(formatter ? formatter(value, text) : text);
        onChangeText?.(text);
      }}
      onBlur={field.onBlur}
    />
  );
}
