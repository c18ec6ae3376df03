import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { useFooter, useFooterHeight } from './useFooter';

type FooterProps = { name: string; owner: 'page' | 'sheet'; isShown: boolean };

const Footer = ({ name, owner, isShown }: FooterProps) => (
  <View testID={name} onLayout={useFooter(owner, isShown)} />
);
const Heights = () => <Text>{`${useFooterHeight()} ${useFooterHeight('sheet')}`}</Text>;

const App = ({ isPageShown = true, hasSheet = true }) => (
  <>
    <Footer name="page" owner="page" isShown={isPageShown} />
    {hasSheet && <Footer name="sheet" owner="sheet" isShown />}
    <Heights />
  </>
);

const layOut = (name: string, height: number) =>
  fireEvent(screen.getByTestId(name), 'layout', { nativeEvent: { layout: { height } } });

test('snackbars clear the tallest visible footer', async () => {
  const { rerender } = await render(<App />);
  screen.getByText('0 0');
  await layOut('page', 80);
  await layOut('sheet', 300);
  screen.getByText('300 300');
  await rerender(<App hasSheet={false} />);
  screen.getByText('80 0');
  await rerender(<App hasSheet={false} isPageShown={false} />);
  screen.getByText('0 0');
});
