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
  /** What the form stores, from what it held and what the input now shows. */
  formatter?: (previous: string, text: string) => string;
  /** From this length on, each change makes the field validate itself. */
  validationLength?: number;
  /** The form's own function that validates one field. */
  trigger?: (name: Name) => Promise<boolean>;
  /** That validation passed. */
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
  // An input given no text would keep the one it shows when the form is emptied.
  const value = String(field.value ?? '');

  const pass = useEffectEvent(() => onValid?.());
  const checked = useRef(value);
  useEffect(() => {
    // What the field opens with is no change: a filled-in form keeps its focus where it is.
    if (value === checked.current) return;
    checked.current = value;
    if (!value || !trigger || validationLength === undefined) return;
    if (value.length < validationLength) return;
    void trigger(name).then((isValid) => {
      if (isValid) pass();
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
