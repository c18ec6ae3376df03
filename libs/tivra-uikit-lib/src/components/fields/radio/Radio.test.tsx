import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../../theme';
import { Radio } from './Radio';
import { RadiosProvider, type RadiosProviderProps } from './RadiosProvider';

const press = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const on = () =>
  ['A', 'B', 'C'].filter((name) => screen.queryByRole('radio', { checked: true, name }));

const Group = (props: RadiosProviderProps) => (
  <ThemeProvider>
    <RadiosProvider {...props}>
      <Radio value="a" label="A" onPress={() => {}} />
      <Radio value="b" label="B" onPress={() => {}} />
      <Radio value="c" label="C" />
    </RadiosProvider>
  </ThemeProvider>
);

test('a group has one value and reports each change', async () => {
  const onChange = jest.fn();
  await render(<Group onChange={onChange} />);
  expect(on()).toEqual([]);
  await press('A');
  expect(on()).toEqual(['A']);
  await press('B');
  await press('B');
  expect(on()).toEqual(['B']);
  await press('C');
  expect(on()).toEqual(['B']);
  expect(onChange.mock.calls).toEqual([[undefined], ['a'], ['b']]);
});

test('a disabled group keeps its value', async () => {
  const { rerender } = await render(<Group controlValue="b" />);
  await rerender(<Group controlValue="a" disable />);
  await press('A');
  expect(on()).toEqual(['B']);
});

test('a radio outside a group toggles', async () => {
  await render(<Radio label="A" onPress={() => {}} />, { wrapper: ThemeProvider });
  await press('A');
  expect(on()).toEqual(['A']);
  await press('A');
  expect(on()).toEqual([]);
});
