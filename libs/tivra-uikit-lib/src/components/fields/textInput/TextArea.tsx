import { TextInput, type TextInputProps } from './TextInput';

/** Several lines of text, reported as they were written. */
export function TextArea({
  minHeight = 124,
  maxHeight = 184,
  textAlignVertical = 'top',
  ...rest
}: TextInputProps) {
  // On phones such a field grows with its text; a browser wants to be told.
  const growing = { fieldSizing: 'content', minHeight, maxHeight, textAlignVertical };
  return <TextInput multiline keepsBlanks paddingTop="150" style={growing} {...rest} />;
}
