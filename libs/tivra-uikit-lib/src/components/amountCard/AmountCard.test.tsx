import { fireEvent, render, screen } from '@testing-library/react-native';
import { View, type ViewInstance } from 'react-native';

import { ThemeProvider } from '../../theme';
import { AmountCard, type AmountCardProps } from './AmountCard';
import { AmountCardProgressContent } from './AmountCardProgressContent';

const id = 'tivra-uikit-amount-card';
const renderCard = (props: AmountCardProps) =>
  render(<AmountCard title="Christmas" currency="€" {...props} />, { wrapper: ThemeProvider });

it('formats both amounts of the progress line alike', async () => {
  await renderCard({
    amount: 2000,
    children: <AmountCardProgressContent label="Left" progressValue="1234.50" />,
  });
  expect(screen.getByTestId(`${id}-progress-amount`)).toHaveTextContent(/^1\s234,5 € \/ 2\s000 €$/);
  expect(screen.queryByTestId(`${id}-amount`)).toBeNull();
});

it.each([
  [25.5, '25.5 €'],
  [0, undefined],
  [undefined, undefined],
])('shows the amount %p as %p', async (amount, text) => {
  await renderCard({ amount });
  if (text) expect(screen.getByTestId(`${id}-amount`)).toHaveTextContent(text);
  else expect(screen.queryByTestId(`${id}-amount`)).toBeNull();
});

it('handles card presses, and closes its menu on selection', async () => {
  jest
    .spyOn(View.prototype as ViewInstance, 'measureInWindow')
    .mockImplementation((done) => done(300, 100, 24, 24));
  const calls: string[] = [];
  const log = (name: string) => () => void calls.push(name);
  await renderCard({
    onPress: log('card'),
    onQuickActionPress: log('menu'),
    quickActions: [{ label: 'Share', callback: log('share') }],
  });

  await fireEvent.press(screen.getByRole('button', { name: 'Christmas' }));
  await fireEvent.press(screen.getByRole('button', { name: 'More actions' }));
  await fireEvent.press(screen.getByText('Share'));
  expect(calls).toEqual(['card', 'menu', 'share']);
  expect(screen.queryByText('Share')).toBeNull();
});
