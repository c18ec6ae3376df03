import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { View, type ViewInstance } from 'react-native';

import { Theme, ThemeProvider } from '../../../theme';
import { summariseSelection } from './selection';
import { SelectInput, type SelectInputProps } from './SelectInput';
import { SelectInputType } from './SelectInputType';

const selectInputItems = ['Cinema', 'Sport', 'Books', 'Music'].map((label) => ({ label }));

const field = () => screen.getByTestId('tivra-uikit-select-input');
const menu = () => screen.queryByTestId('tivra-uikit-simple-select-input-menu');
const item = (name: string) =>
  within(screen.getByTestId('tivra-uikit-simple-select-input-menu')).getByText(name);
const choose = async (...names: string[]) => {
  for (const name of names) await fireEvent.press(item(name));
};

async function renderField(props: Partial<SelectInputProps>) {
  const reported: number[][] = [];
  function Form() {
    const [selectedIndex, setSelectedIndex] = useState<number[]>([]);
    return (
      <SelectInput
        {...{ selectInputItems, selectedIndex }}
        placeholder="Choose"
        setSelectedIndex={(next) => {
          reported.push(next);
          setSelectedIndex(next);
        }}
        {...props}
      />
    );
  }
  await render(<Form />, { wrapper: ThemeProvider });
  return reported;
}

beforeEach(() => {
  jest
    .spyOn(View.prototype as ViewInstance, 'measureInWindow')
    .mockImplementation((done) => done(16, 100, 300, 48));
});

test('a single select closes on selection and reopens', async () => {
  const reported = await renderField({});
  await fireEvent.press(field());
  await choose('Sport');
  expect(menu()).toBeNull();
  await fireEvent.press(field());
  expect(screen.getByRole('radio', { selected: true })).toHaveTextContent('Sport');
  await choose('Sport');
  expect(reported).toEqual([[1], [1]]);
});

test('a multi-select keeps the selection order and stays open', async () => {
  const reported = await renderField({ type: SelectInputType.MULTIPLE_SELECT });
  await fireEvent.press(field());
  await choose('Books', 'Cinema', 'Sport', 'Cinema', 'Music', 'Cinema');
  expect(reported).toEqual([[2], [2, 0], [2, 0, 1], [2, 1], [2, 1, 3], [2, 1, 3, 0]]);
  expect(menu()).toBeOnTheScreen();
  expect(field()).toHaveTextContent('Books,Sport,Music+1');
});

test('a disabled field does not open', async () => {
  await renderField({ disabled: true, isError: true });
  await fireEvent.press(field());
  expect(menu()).toBeNull();
  expect(field()).toHaveStyle({ borderColor: Theme.colors.inputOutlineDisabled });
});

test('shows two items before the count with icons', () => {
  const shown = (selection: number[], withIcon: boolean) => {
    const summary = summariseSelection(selection, selectInputItems, withIcon);
    const names = summary.shown.map(({ item, hasComma }) => `${item?.label}${hasComma ? ',' : ''}`);
    return [...names, summary.hiddenCount];
  };
  expect(shown([0, 1, 2, 3], true)).toEqual(['Cinema,', 'Sport,', 2]);
  expect(shown([0, 1, 2, 3], false)).toEqual(['Cinema,', 'Sport,', 'Books', 1]);
  expect(shown([0, 1], true)).toEqual(['Cinema,', 'Sport', 0]);
});
