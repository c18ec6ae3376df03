import type { FieldValues } from 'react-hook-form';

import { useFormToggle, type FormToggleProps } from '../useFormToggle';
import { SwitchTrack, type SwitchBaseProps } from './SwitchTrack';

export type SwitchProps<Values extends FieldValues> = FormToggleProps<Values> & SwitchBaseProps;

/** A switch bound to one field of the screen's form. */
export function Switch<Values extends FieldValues = FieldValues>({
  name,
  control,
  rules,
  defaultValue,
  shouldUnregister,
  checked,
  ...trackProps
}: SwitchProps<Values>) {
  const { isOn, setIsOn } = useFormToggle({
    name,
    control,
    rules,
    defaultValue,
    shouldUnregister,
    checked,
  });
  return <SwitchTrack {...trackProps} isOn={isOn} onPress={() => setIsOn(!isOn)} />;
}
