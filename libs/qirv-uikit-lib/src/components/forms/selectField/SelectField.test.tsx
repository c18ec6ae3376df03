import { act, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { ThemeProvider } from '@tivra-uikit';
import { SelectField } from './SelectField';
import { SelectFieldItem } from './SelectFieldItem';

interface Prefix {
  iso: string;
  prefix: string;
}

const prefixes: Prefix[] = [
  { iso: 'FR', prefix: '+33' },
  { iso: 'BE', prefix: '+32' },
];
const name = ({ iso, prefix }: Prefix) => `${iso} (${prefix})`;

async function renderForm() {
  const { result } = await renderHook(() =>
    useForm<{ prefix: Prefix | null }>({ defaultValues: { prefix: { iso: 'BE', prefix: '+32' } } }),
  );
  const form = result.current;
  await render(
    <ThemeProvider>
      <SelectField
        name="prefix"
        control={form.control}
        items={prefixes}
        renderItem={({ item }) => <SelectFieldItem item={item} itemLabel={name(item)} />}
        displayKeyLabel={name}
        placeholder="Prefix"
      />
    </ThemeProvider>,
  );
  return form;
}

const field = (label: string) => screen.getByRole('button', { name: label });
const row = (label: string) => screen.getByRole('radio', { name: label });

test('syncs the selected row with the form, including after a reset', async () => {
  const form = await renderForm();

  await userEvent.press(field('Prefix BE (+32)'));
  expect(row('BE (+32)')).toBeChecked();
  await userEvent.press(row('FR (+33)'));
  expect(form.getValues('prefix')).toEqual(prefixes[0]);
  expect(screen.queryByRole('radio')).toBeNull();

  await userEvent.press(field('Prefix FR (+33)'));
  expect(row('FR (+33)')).toBeChecked();
  await userEvent.press(row('FR (+33)'));

  await act(async () => form.reset());
  await userEvent.press(field('Prefix BE (+32)'));
  expect(row('BE (+32)')).toBeChecked();
  await userEvent.press(row('BE (+32)'));

  await act(async () => form.setValue('prefix', null));
  expect(field('Prefix')).toBeTruthy();
});
