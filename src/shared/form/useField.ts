import { useEffect, useEffectEvent, useRef } from 'react';
import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';

import { useLocalization } from '@/core/localization';

import { useDebouncedError } from '../components/useDebouncedError';
import { useErrorAccessibility } from '../components/useErrorAccessibility';
import { getFirstError, type Rule } from './rules';

export interface FieldBinding<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Value = string,
> {
  control: Control<Values>;
  name: Name;
  /** The first rule that fails provides the message. */
  rules?: readonly Rule<Value>[];
}

/** Connects a field to its form: value, validation and error message. */
export function useField<Values extends FieldValues, Name extends FieldPath<Values>, Value>({
  control,
  name,
  rules = [],
}: FieldBinding<Values, Name, Value>) {
  const { i18n } = useLocalization();
  const validate = (value: Value) => getFirstError(rules, value, i18n);
  const { field, fieldState } = useController({ control, name, rules: { validate } });

  // Rules may depend on another field or on late data: validate again when the result changes.
  const error = validate(field.value);
  const lastValidation = useRef({ value: field.value, error });
  const revalidateIfChanged = useEffectEvent(() => {
    const { value } = field;
    const last = lastValidation.current;
    lastValidation.current = { value, error };
    if (value && last.value === value && last.error !== error) field.onChange(value);
  });
  useEffect(() => revalidateIfChanged(), [field.value, error]);

  const { message, onTyping, onTypingEnd } = useDebouncedError(fieldState.error?.message);
  const { id: messageId, errorProps } = useErrorAccessibility(message);
  return {
    ...field,
    /** For typed text. For a selection, use `onChange`. */
    onType(text: string) {
      onTyping();
      field.onChange(text);
    },
    /** Call this when the user leaves the field, or tries to submit it. */
    onBlur() {
      onTypingEnd();
      field.onBlur();
    },
    validate,
    message,
    messageId,
    errorProps,
  };
}
