import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';

import { Theme, ThemeProvider } from '../../../theme';
import { DateInput } from './DateInput';
import { NumberInput } from './NumberInput';
import { TextArea } from './TextArea';
import { TextInput, type TextInputProps } from './TextInput';

const field = () => screen.getByTestId('tivra-uikit-text-input');

/** Renders a controlled field and returns the values that it reports. */
async function renderField(Field: ComponentType<TextInputProps>, props: TextInputProps = {}) {
  const reported: string[] = [];
  function Form() {
    const [value, setValue] = useState(props.value);
    const handleChange = (text: string) => {
      reported.push(text);
      setValue(text);
    };
    return <Field label="Field" {...props} value={value} onChangeText={handleChange} />;
  }
  await render(<Form />, { wrapper: ThemeProvider });
  return reported;
}

test.each<
  [name: string, Field: ComponentType<TextInputProps>, typed: string, stored: string, shown: string]
>([
  ['TextInput strips whitespace', TextInput, ' a b\nc\t', 'abc', 'abc'],
  ['TextArea keeps whitespace', TextArea, ' a b\nc ', ' a b\nc ', ' a b\nc '],
  ['NumberInput formats amounts', NumberInput, '12,50 €', '12.50', '12.50'],
  ['DateInput reports dates unspaced', DateInput, '05032024', '05/03/2024', '05 / 03 / 2024'],
])('%s', async (_, Field, typed, stored, shown) => {
  const reported = await renderField(Field);
  await fireEvent.changeText(field(), typed);
  expect(reported).toEqual([stored]);
  expect(field().props.value).toBe(shown);
});

test('typing adds a separator, and deleting removes it', async () => {
  const reported = await renderField(DateInput, { value: '1' });
  await fireEvent.changeText(field(), '12');
  expect(field().props.value).toBe('12 / ');
  await fireEvent.changeText(field(), '12 /');
  expect(field().props.value).toBe('12');
  expect(reported).toEqual(['12/', '12']);
});

test('shows the error message, and the error border unless focused', async () => {
  const { inputOutlineActive, inputOutlineError } = Theme.colors;
  const onBlur = jest.fn();
  await renderField(TextInput, { isError: true, helperText: 'Missing', onBlur });
  expect(screen.getByText('Missing')).toBeOnTheScreen();
  expect(field()).toHaveStyle({ borderColor: inputOutlineError });

  await fireEvent(field(), 'focus');
  expect(field()).toHaveStyle({ borderColor: inputOutlineActive });
  await fireEvent(field(), 'blur');
  expect(field()).toHaveStyle({ borderColor: inputOutlineError });
  expect(onBlur).toHaveBeenCalledTimes(1);
});

test.each<[string, TextInputProps]>([
  ['disabled', { editable: false, isError: true, variant: 'active' }],
  ['filled and disabled', { variant: 'filledDisabled' }],
])('a %s field ignores typing', async (_, props) => {
  const reported = await renderField(TextInput, props);
  await fireEvent.changeText(field(), 'a');
  expect(reported).toEqual([]);
});
