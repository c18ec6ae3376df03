import { useContext } from 'react';

import { CheckboxMark } from '../checkbox/CheckboxMark';
import { RadioMark } from '../radio/RadioMark';
import { useRadio } from '../radio/useRadio';
import { ToggleTrack } from '../toggle/ToggleTrack';
import { CONTROL_CARD } from './cardKinds';
import { SelectCardContext } from './SelectCardContext';

/** Only shows the selection: the card handles presses, so that there is a single focus stop. */
export function SelectCardController({ controllerType }: { controllerType: CONTROL_CARD }) {
  const { isSelected, isDisabled } = useContext(SelectCardContext);
  const radio = useRadio(isSelected, isDisabled);
  switch (controllerType) {
    case CONTROL_CARD.CHECKBOX:
      return (
        <CheckboxMark
          state={{
            checked: isSelected,
            disabled: isDisabled,
            indeterminate: false,
            error: false,
          }}
        />
      );
    case CONTROL_CARD.RADIO:
      return <RadioMark isOn={radio.isOn} disabled={radio.isDisabled} />;
    case CONTROL_CARD.TOGGLE:
      return <ToggleTrack checked={isSelected} disabled={isDisabled} />;
    default:
      return null;
  }
}
