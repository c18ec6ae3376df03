import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../theme';
import { ListItem } from './ListItem';
import { ListItemContent } from './ListItemContent';
import { ListItemRightText } from './ListItemRightText';

const amount = 'tivra-uikit-listItem-listItemRightText';

it.each([
  ['-12 345,67 €', '-12 345,67 €'],
  ['-12 345,67 €!', '-12 345,67 €'],
  [undefined, ''],
])('shows the amount "%s" as "%s"', async (content, shown) => {
  await render(<ListItemRightText content={content} secondaryContent="" />, {
    wrapper: ThemeProvider,
  });
  expect(screen.getByTestId(amount)).toHaveTextContent(shown);
  expect(screen.queryByTestId(`${amount}-secondarycontent`)).toBeNull();
});

it('is a button only when it can be pressed', async () => {
  const onPress = jest.fn();
  const row = (handler?: () => void) => (
    <ListItem onPress={handler} content={<ListItemContent title="Lunch" description="" />} />
  );
  const { rerender } = await render(row(), { wrapper: ThemeProvider });
  expect(screen.queryByRole('button')).toBeNull();

  await rerender(row(onPress));
  await fireEvent.press(screen.getByRole('button', { name: 'Lunch' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
