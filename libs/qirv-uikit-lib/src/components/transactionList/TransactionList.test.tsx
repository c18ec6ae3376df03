import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@tivra-uikit/theme';
import { amountColor, plainAmountColor } from './transaction';
import { TransactionList } from './TransactionList';

test('renders a transaction without an amount', async () => {
  const data = [{ label: 'Top-up', transactionAmount: undefined }, { label: 'Top-up' }];
  await render(<TransactionList sections={[{ transactionDate: '3 March', data }]} />, {
    wrapper: ThemeProvider,
  });
  expect(screen.getAllByText('Top-up')).toHaveLength(2);
});

test('calls `onPressItem` with the item', async () => {
  const item = { label: 'Bakery', transactionAmount: '-4,20 €' };
  const onPressItem = jest.fn();
  await render(
    <TransactionList
      isTransactionListWithIcon
      onPressItem={onPressItem}
      sections={[{ transactionDate: '3 March', data: [item] }]}
    />,
    { wrapper: ThemeProvider },
  );
  await fireEvent.press(screen.getByRole('button', { name: /Bakery/ }));
  expect(onPressItem).toHaveBeenCalledWith(item);
});

test('colours an amount by sign, type and status', () => {
  const label = 'Bakery';
  expect(plainAmountColor({ label, transactionAmount: '-4,20 €' })).toBe('black');
  expect(plainAmountColor({ label, transactionAmount: '4,20 €' })).toBe('green700');
  expect(amountColor({ label, type: 'DEBIT' })).toBe('grey800');
  expect(amountColor({ label, type: 'CREDIT' })).toBe('green700');
  expect(amountColor({ label, type: 'CREDIT', status: 'DECLINED' })).toBe('grey600');
});
