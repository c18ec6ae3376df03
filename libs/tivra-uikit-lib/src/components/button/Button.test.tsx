import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../theme';
import { pressedProps } from '../../utils';
import { Button } from './Button';

it('calls the latest `onAnimationFinished` once after success', async () => {
  jest.useFakeTimers();
  const early = jest.fn();
  const late = jest.fn();
  const button = (listener: () => void) => (
    <Button label="Activate" isSuccess onAnimationFinished={listener} />
  );
  const { rerender } = await render(button(early), { wrapper: ThemeProvider });
  await rerender(button(late));
  await act(async () => jest.runAllTimers());
  expect(early).not.toHaveBeenCalled();
  expect(late).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('exposes its selected and enabled state to screen readers', async () => {
  await render(<Button label="Received" {...pressedProps(true)} />, { wrapper: ThemeProvider });
  const selectedButton = { name: 'Received', selected: true, disabled: false };
  expect(screen.getByRole('button', selectedButton)).toBeOnTheScreen();
});

it('calls the press handlers, except while disabled', async () => {
  const calls: string[] = [];
  const button = (disabled: boolean) => (
    <Button
      icon="<svg/>"
      aria-label="Gifts"
      disabled={disabled}
      onPressIn={() => calls.push('in')}
      onPress={() => calls.push('press')}
    />
  );
  const { rerender } = await render(button(false), { wrapper: ThemeProvider });
  const pressable = () => screen.getByRole('button', { name: 'Gifts' });
  await fireEvent(pressable(), 'pressIn');
  await fireEvent.press(pressable());
  await rerender(button(true));
  await fireEvent.press(pressable());
  expect(calls).toEqual(['in', 'press']);
});
