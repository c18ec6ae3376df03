import { SwitchTrack, type SwitchLookProps } from './SwitchTrack';

export interface SwitchV2Props extends SwitchLookProps {
  checked?: boolean;
  /** Called with the requested state. The switch moves once `checked` changes. */
  handlePress?: (checked: boolean) => void;
}

export function SwitchV2({ checked = false, handlePress, ...look }: SwitchV2Props) {
  return <SwitchTrack {...look} isOn={checked} onPress={() => handlePress?.(!checked)} />;
}
