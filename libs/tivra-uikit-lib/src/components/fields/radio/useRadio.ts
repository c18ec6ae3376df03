import { useContext, useState } from 'react';

import { RadioControllerContext } from './RadioControllerContext';

/** On while the group holds the radio's value; alone, or until the group has one, by itself. */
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
