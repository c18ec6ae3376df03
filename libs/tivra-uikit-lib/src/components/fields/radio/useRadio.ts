import { useContext, useState } from 'react';

import { RadioControllerContext } from './RadioControllerContext';

/** Follows the group's value, or its own state while there is none. */
export function useRadio(value: unknown, disabled: boolean) {
  const group = useContext(RadioControllerContext);
  const [isOnAlone, setIsOnAlone] = useState(false);
  return {
    isOn: group.value ? group.value === value : isOnAlone,
    isDisabled: disabled || group.disable,
    choose: () => {
      if (!group.value) setIsOnAlone(!isOnAlone);
      group.setValue(value);
    },
  };
}
