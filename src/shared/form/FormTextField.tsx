import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View, type TextInput } from 'react-native';

import { TextField, type TextFieldProps } from '@qirv-uikit';

import { FieldMessage } from '../components/FieldMessage';
import { FormContext } from './FormContext';
import { useField, type FieldBinding } from './useField';

type InputProps = Pick<
  TextFieldProps,
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoFocus'
  | 'disabled'
  | 'maxLength'
  | 'returnKeyType'
  | 'suffix'
  | 'testID'
  | 'type'
>;

export interface FormTextFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldBinding<Values, Name>, InputProps {
  label: string;
  /** What the form holds of a typed text. */
  format?: (text: string) => string;
  /** Goes to the next field by itself once `maxLength` is reached with a valid text. */
  leavesWhenFull?: boolean;
}

/** A text that the user types, with what is wrong with it. */
export function FormTextField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  label,
  format = (text) => text,
  leavesWhenFull = false,
  ...input
}: FormTextFieldProps<Values, Name>) {
  const { value, message, validate, ref, onBlur, onChange } = useField({ control, name, rules });
  const { join, focusNext, goOn } = use(FormContext);
  const element = useRef<TextInput>(null);

  const change = (typed: string) => {
    const text = format(typed);
    onChange(text);
    if (leavesWhenFull && text.length === input.maxLength && !validate(text)) focusNext(element);
  };

  const enter = useEffectEvent(() => {
    ref(element.current);
    return join(element);
  });
  useEffect(() => enter(), []);

  return (
    <View>
      <TextField
        {...input}
        ref={element}
        animated
        placeholder={label}
        value={String(value ?? '')}
        error={message !== undefined}
        accessibilityHint={message}
        submitBehavior="submit"
        onSubmitEditing={() => goOn(element)}
        onBlur={onBlur}
        onChangeText={change}
      />
      <FieldMessage>{message}</FieldMessage>
    </View>
  );
}
