import { SwitchTrack, type SwitchLookProps } from './SwitchTrack';

export interface SwitchV2Props extends SwitchLookProps {
  checked?: boolean;
  /** Receives the state that the user asks for; the switch moves once `checked` does. */
  handlePress?: (checked: boolean) => void;
}

export function SwitchV2({ checked = false, handlePress, ...look }: SwitchV2Props) {
  return <SwitchTrack {...look} isOn={checked} onPress={() => handlePress?.(!checked)} />;
}
