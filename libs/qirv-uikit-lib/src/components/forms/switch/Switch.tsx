import type { FieldValues } from 'react-hook-form';

import { useFormToggle, type FormToggleProps } from '../useFormToggle';
import { SwitchTrack, type SwitchLookProps } from './SwitchTrack';

export type SwitchProps<Values extends FieldValues> = FormToggleProps<Values> & SwitchLookProps;

/** A switch bound to one field of the screen's form. */
export function Switch<Values extends FieldValues = FieldValues>({
  name,
  control,
  rules,
  defaultValue,
  shouldUnregister,
  checked,
  ...look
}: SwitchProps<Values>) {
  const { isOn, setIsOn } = useFormToggle({
    name,
    control,
    rules,
    defaultValue,
    shouldUnregister,
    checked,
  });
  return <SwitchTrack {...look} isOn={isOn} onPress={() => setIsOn(!isOn)} />;
}
