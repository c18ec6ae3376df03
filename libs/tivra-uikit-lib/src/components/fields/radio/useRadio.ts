import { useContext, useState } from 'react';

import { RadioControllerContext } from './RadioControllerContext';

/** Follows the group's value. Has its own state outside a group, or until the group has a value. */
export function useRadio(value: unknown, disabled: boolean) {
  const group = useContext(RadioControllerContext);
  const [isOnUngrouped, setIsOnUngrouped] = useState(false);
  return {
    isOn: group.value ? group.value === value : isOnUngrouped,
    isDisabled: disabled || group.disable,
    select: () => {
      if (!group.value) setIsOnUngrouped(!isOnUngrouped);
      group.setValue(value);
    },
  };
}
