import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View, type TextInputInstance } from 'react-native';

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
  | 'mask'
  | 'maxFontSizeMultiplier'
  | 'maxLength'
  | 'returnKeyType'
  | 'suffix'
  | 'testID'
  | 'type'
>;

export interface FormTextFieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FieldBinding<Values, Name>, InputProps {
  label: string;
  /**
   * Filters what the field shows. For digits only: if letters are changed while typing, predictive
   * keyboards insert the word twice.
   */
  format?: (text: string) => string;
  /** The form value of the text. Trimmed by default: phone keyboards add a space after a word. */
  clean?: (text: string) => string;
  /** Focuses the next field once the text is valid and reaches its maximum length, if any. */
  focusNextWhenFull?: boolean;
}

/** Enforces the maximum length: one more key changes nothing, a pasted text is truncated. */
function enforceMaxLength(typed: string, current: string, maxLength: number) {
  const text = typed.length > maxLength ? typed.trim() : typed;
  if (text.length <= maxLength) return text;
  return text.length === current.length + 1 ? current : text.slice(0, maxLength);
}

/** A text field with its error message. */
export function FormTextField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  label,
  format = (text) => text,
  clean = (text) => text.trim(),
  focusNextWhenFull = false,
  // Not passed to the input: phones would truncate a pasted text before it is trimmed.
  maxLength = Infinity,
  ...input
}: FormTextFieldProps<Values, Name>) {
  const { value, message, messageId, errorProps, validate, ref, onBlur, onType } = useField({
    control,
    name,
    rules,
  });
  const [displayed, setDisplayed] = useState('');
  const formValue = String(value ?? '');
  const { register, focusNext, submitOrFocusNext } = use(FormContext);
  const element = useRef<TextInputInstance>(null);
  // Keyboards must neither learn nor correct secrets: fields without autofill, and bank card data.
  const isSecret = /^(off|cc-)/.test(input.autoComplete ?? '');

  const change = (typed: string) => {
    const formatted = enforceMaxLength(format(typed), formValue, maxLength);
    const text = clean(formatted);
    setDisplayed(formatted);
    onType(text);
    const isFull = maxLength === Infinity || text.length === maxLength;
    if (focusNextWhenFull && isFull && text !== formValue && !validate(text)) focusNext(element);
  };

  const registerInput = useEffectEvent(() => {
    ref(element.current);
    return register(element);
  });
  useEffect(() => registerInput(), []);

  return (
    <View>
      <TextField
        // The number pad of iPhones has no return key, so show a button above it.
        inputAccessoryViewButtonLabel="OK"
        {...input}
        ref={element}
        animated
        placeholder={label}
        autoCorrect={isSecret ? false : undefined}
        spellCheck={isSecret ? false : undefined}
        // The form value may have been changed from outside.
        value={clean(displayed) === formValue ? displayed : formValue}
        error={message !== undefined}
        {...errorProps}
        submitBehavior="submit"
        onSubmitEditing={() => {
          onBlur();
          submitOrFocusNext(element);
        }}
        onBlur={onBlur}
        onChangeText={change}
      />
      <FieldMessage id={messageId}>{message}</FieldMessage>
    </View>
  );
}
