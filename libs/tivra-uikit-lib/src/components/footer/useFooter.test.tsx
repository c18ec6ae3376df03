import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { useFooter, useFooterHeight } from './useFooter';

type FootProps = { name: string; owner: 'page' | 'sheet'; isShown: boolean };

const Foot = ({ name, owner, isShown }: FootProps) => (
  <View testID={name} onLayout={useFooter(owner, isShown)} />
);
const Heights = () => <Text>{`${useFooterHeight()} ${useFooterHeight('sheet')}`}</Text>;

const App = ({ isPageShown = true, hasSheet = true }) => (
  <>
    <Foot name="page" owner="page" isShown={isPageShown} />
    {hasSheet && <Foot name="sheet" owner="sheet" isShown />}
    <Heights />
  </>
);

const lay = (name: string, height: number) =>
  fireEvent(screen.getByTestId(name), 'layout', { nativeEvent: { layout: { height } } });

test('snackbars clear the tallest visible footer', async () => {
  const { rerender } = await render(<App />);
  screen.getByText('0 0');
  await lay('page', 80);
  await lay('sheet', 300);
  screen.getByText('300 300');
  await rerender(<App hasSheet={false} />);
  screen.getByText('80 0');
  await rerender(<App hasSheet={false} isPageShown={false} />);
  screen.getByText('0 0');
});
