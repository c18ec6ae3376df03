import { act, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { Text, View } from '../components/primitives';
import { ThemeProvider } from '../theme';
import { useIsTextLarge } from './largerText';

function Pair() {
  return (
    <View testID="pair" flexDirection={useIsTextLarge() ? 'column' : 'row'}>
      <Text numberOfLines={1}>Budgets</Text>
    </View>
  );
}

const changeSize = (fontScale: number) =>
  act(async () =>
    Dimensions.set({
      window: { ...Dimensions.get('window'), fontScale },
      screen: Dimensions.get('screen'),
    }),
  );

test('applies a new system text size while the app is running', async () => {
  await changeSize(1);
  await render(<Pair />, { wrapper: ThemeProvider });
  expect(screen.getByTestId('pair')).toHaveStyle({ flexDirection: 'row' });

  await changeSize(2);
  expect(screen.getByTestId('pair')).toHaveStyle({ flexDirection: 'column' });
  expect(screen.getByText('Budgets')).toHaveProp('numberOfLines', 4);
});
