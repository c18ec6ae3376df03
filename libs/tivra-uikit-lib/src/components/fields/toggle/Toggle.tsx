import type { ColorName } from '../../../theme';
import { BaseControl, type BaseControlProps } from '../BaseControl';
import { ToggleTrack } from './ToggleTrack';

export interface ToggleProps extends Omit<BaseControlProps, 'onPress' | 'children'> {
  checked?: boolean;
  disabled?: boolean;
  onChange: () => void;
  /** The track's colour while it is on. */
  color?: ColorName;
}

/** Has no label of its own: pass the text next to it as `aria-label`. */
export function Toggle({
  checked = false,
  disabled = false,
  onChange,
  color,
  ...rest
}: ToggleProps) {
  return (
    <BaseControl
      role="switch"
      aria-checked={checked}
      aria-disabled={disabled}
      hitSlop={10}
      alignSelf="flex-start"
      {...rest}
      disabled={disabled}
      onPress={() => onChange()}
    >
      {({ pressed }) => (
        <ToggleTrack checked={checked} disabled={disabled} isPressed={pressed} color={color} />
      )}
    </BaseControl>
  );
}
