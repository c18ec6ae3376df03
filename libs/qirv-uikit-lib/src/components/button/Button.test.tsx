import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@tivra-uikit/theme';
import { Button, type ButtonProps } from './Button';

const onPress = jest.fn();
const show = (props: ButtonProps) =>
  render(<Button label="Pay" onPress={onPress} {...props} />, { wrapper: ThemeProvider });

beforeEach(() => onPress.mockClear());

test.each<[ButtonProps, number]>([
  [{}, 1],
  [{ isLoading: true }, 1],
  [{ disable: true }, 0],
  [{ disabled: true }, 0],
  [{ disabled: true, isLoading: true }, 0],
])('%o: %i calls to onPress', async (props, presses) => {
  await show(props);
  await fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each<[ButtonProps, boolean]>([
  [{}, true],
  [{ disable: true }, false],
  [{ variant: 'secondary' }, false],
  [{ type: 'tertiary', variant: 'primary' }, false],
])('%o has a loading bar: %s', async (props, hasBar) => {
  await show({ ...props, isLoading: true });
  expect(!!screen.queryByTestId('loader')).toBe(hasBar);
});

test('underlines a pressed label', async () => {
  await show({ variant: 'tertiary' });
  const button = screen.getByRole('button', { name: 'Pay' });
  await fireEvent(button, 'pressIn');
  expect(screen.getByText('Pay')).toHaveStyle({ textDecorationLine: 'underline' });
  await fireEvent(button, 'pressOut');
  expect(screen.getByText('Pay')).toHaveStyle({ textDecorationLine: 'none' });
});
