import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

export interface FormToggleProps<Values extends FieldValues> extends Omit<
  UseControllerProps<Values>,
  'disabled'
> {
  /** If set, written to the form on mount and whenever it changes. */
  checked?: boolean;
}

/** A boolean form field. Its value is `false` when off, and its initial value or `true` when on. */
export function useFormToggle<Values extends FieldValues>({
  checked,
  ...binding
}: FormToggleProps<Values>) {
  const { field } = useController(binding);
  const isOn = Boolean(field.value);
  const [onValue] = useState(() => field.value || true);

  const setIsOn = (next: boolean) => field.onChange(next ? onValue : false);

  const applyChecked = useEffectEvent(() => setIsOn(checked ?? isOn));
  useEffect(() => {
    applyChecked();
  }, [checked]);

  return { isOn, setIsOn };
}
