import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../../theme';
import { Checkbox } from './Checkbox';

const box = () => screen.getByRole('checkbox');

test('updates optimistically until the prop changes', async () => {
  const onChange = jest.fn();
  const { rerender } = await render(<Checkbox label="Save" onChange={onChange} />, {
    wrapper: ThemeProvider,
  });
  await fireEvent.press(box());
  expect(box()).toBeChecked();
  await fireEvent.press(box());
  expect(box()).toBeChecked();
  expect(onChange.mock.calls).toEqual([[], []]);

  await rerender(<Checkbox label="Save" checked onChange={onChange} />);
  expect(box()).toBeChecked();
  await rerender(<Checkbox label="Save" onChange={onChange} />);
  expect(box()).not.toBeChecked();
});

test('screen readers read its description', async () => {
  await render(<Checkbox label="Save" description="For next time" onChange={() => {}} />, {
    wrapper: ThemeProvider,
  });
  expect(box()).toHaveAccessibleName('Save For next time');
});

test('ignores presses when disabled', async () => {
  const onChange = jest.fn();
  await render(<Checkbox label="Save" checked disabled onChange={onChange} />, {
    wrapper: ThemeProvider,
  });
  await fireEvent.press(box());
  expect(onChange).not.toHaveBeenCalled();
  expect(box()).toBeChecked();
});
