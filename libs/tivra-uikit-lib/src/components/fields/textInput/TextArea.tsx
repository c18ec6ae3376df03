import { TextInput, type TextInputProps } from './TextInput';

/** Several lines of text, reported as they were written. */
export function TextArea(props: TextInputProps) {
  return (
    <TextInput
      multiline
      keepsBlanks
      minHeight={124}
      maxHeight={184}
      textAlignVertical="top"
      paddingTop="150"
      {...props}
    />
  );
}
