import { useState } from 'react';

import { SelectInputContainer, type SelectInputContainerProps } from './SelectInputContainer';
import { SelectInputContent, type SelectInputContentProps } from './SelectInputContent';
import { SelectInputContext } from './SelectInputContext';

export type SelectInputProps = SelectInputContentProps &
  Omit<SelectInputContainerProps, 'children'>;

/** Controlled: `setSelectedIndex` receives the complete new selection. */
export function SelectInput({
  label,
  optionalLabel,
  labelIcon,
  labelStyle,
  helperText,
  helpTextStyle,
  containerStyle,
  ...content
}: SelectInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { size, variant, disabled, isError } = content;
  return (
    <SelectInputContext value={{ isFocused, setIsFocused }}>
      <SelectInputContainer
        {...{ label, optionalLabel, labelIcon, labelStyle, helperText, helpTextStyle }}
        {...{ containerStyle, size, variant, disabled, isError }}
      >
        <SelectInputContent aria-label={label} accessibilityHint={helperText} {...content} />
      </SelectInputContainer>
    </SelectInputContext>
  );
}
