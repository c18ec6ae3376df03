import { SwitchTrack, type SwitchBaseProps } from './SwitchTrack';

export interface SwitchV2Props extends SwitchBaseProps {
  checked?: boolean;
  /** Called with the requested state. The switch moves once `checked` changes. */
  handlePress?: (checked: boolean) => void;
}

export function SwitchV2({ checked = false, handlePress, ...trackProps }: SwitchV2Props) {
  return <SwitchTrack {...trackProps} isOn={checked} onPress={() => handlePress?.(!checked)} />;
}
