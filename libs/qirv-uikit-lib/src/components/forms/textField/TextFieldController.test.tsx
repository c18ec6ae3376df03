import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { ThemeProvider } from '@tivra-uikit';
import { TextFieldController } from './TextFieldController';

const onValid = jest.fn();
const onChangeText = jest.fn();

async function renderForm(defaultValues: { postcode?: string } = {}) {
  const { result } = await renderHook(() => useForm({ defaultValues }));
  const form = result.current;
  await render(
    <ThemeProvider>
      <TextFieldController
        animated
        name="postcode"
        control={form.control}
        rules={{ pattern: /^[1-9]/ }}
        placeholder="Postcode"
        formatter={(previous, text) => (/\D/.test(text) ? previous : text)}
        onChangeText={onChangeText}
        validationLength={5}
        trigger={form.trigger}
        onValid={onValid}
      />
    </ThemeProvider>,
  );
  return form;
}

const input = () => screen.getByLabelText('Postcode');
const label = () => screen.getByText('Postcode', { includeHiddenElements: true });
const raised = { fontSize: 10 };
const lowered = { fontSize: 16 };

beforeEach(() => jest.clearAllMocks());

test('floats the label when the form sets a value', async () => {
  const form = await renderForm();
  expect(label()).toHaveStyle(lowered);
  await act(async () => form.setValue('postcode', '59000'));
  expect(label()).toHaveStyle(raised);

  await act(async () => form.reset());
  expect(input()).toHaveDisplayValue('');
  expect(label()).toHaveStyle(lowered);
});

test('stores the formatted text, and passes the raw text to `onChangeText`', async () => {
  const form = await renderForm();
  await userEvent.type(input(), '5x');
  expect(form.getValues('postcode')).toBe('5');
  expect(onChangeText).toHaveBeenLastCalledWith('5x');
});

test('does not validate prefilled values on mount', async () => {
  const form = await renderForm({ postcode: '09000' });
  expect(form.getFieldState('postcode').invalid).toBe(false);
});

test('validates once `validationLength` is reached', async () => {
  const form = await renderForm();
  await userEvent.type(input(), '5900');
  expect(onValid).not.toHaveBeenCalled();
  await userEvent.type(input(), '0');
  await waitFor(() => expect(onValid).toHaveBeenCalledTimes(1));

  await act(async () => form.setValue('postcode', '09000'));
  expect(form.getFieldState('postcode').invalid).toBe(true);
  expect(onValid).toHaveBeenCalledTimes(1);
});
