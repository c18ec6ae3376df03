import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

export interface FormToggleProps<Values extends FieldValues> extends Omit<
  UseControllerProps<Values>,
  'disabled'
> {
  /** A state that the screen imposes. */
  checked?: boolean;
}

/**
 * On or off, as a field of the form holds it: false when off, and when on what the field held at
 * first, or true.
 */
export function useFormToggle<Values extends FieldValues>({
  checked,
  ...binding
}: FormToggleProps<Values>) {
  const { field } = useController(binding);
  const isOn = Boolean(field.value);
  const [onValue] = useState(() => field.value || true);

  const setIsOn = (next: boolean) => field.onChange(next ? onValue : false);

  const impose = useEffectEvent(() => setIsOn(checked ?? isOn));
  useEffect(() => {
    impose();
  }, [checked]);

  return { isOn, setIsOn };
}
