import { TextInput, type TextInputProps } from './TextInput';

/** Multiline input that keeps whitespace. */
export function TextArea({
  minHeight = 124,
  maxHeight = 184,
  textAlignVertical = 'top',
  ...rest
}: TextInputProps) {
  // Makes the field grow with its text on web, as it does on native.
  const autoGrow = { fieldSizing: 'content', minHeight, maxHeight, textAlignVertical };
  return <TextInput multiline keepsWhitespace paddingTop="150" style={autoGrow} {...rest} />;
}
