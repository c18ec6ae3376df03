import { render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@tivra-uikit';

import { TivraSpinner, type TivraSpinnerProps } from './TivraSpinner';

const show = (props: TivraSpinnerProps) =>
  render(<TivraSpinner testID="wait" {...props} />, { wrapper: ThemeProvider });

it.each([
  [{ size: 'small' }, { width: 48, height: 48 }],
  [{ size: 'medium' }, { width: 120, height: 120 }],
  [{}, { width: '100%', height: '100%' }],
  [
    { size: 'small', style: { width: 20, margin: 4 } },
    { width: 20, height: 48, margin: 4 },
  ],
] as const)('props %j give style %j', async (props, style) => {
  await show(props);
  expect(screen.getByTestId('wait')).toHaveStyle(style);
});

it('shows "Loading..." only with displayText', async () => {
  await show({});
  expect(screen.queryByText('Loading...')).toBeNull();
  await show({ displayText: true });
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
});
