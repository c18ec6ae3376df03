import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ThemeProvider } from '../../theme';
import { Header, type HeaderProps } from './Header';
import { HeaderAnimatable } from './HeaderAnimatable';

const Stack = createNativeStackNavigator();
const back = () => screen.queryByRole('button', { name: 'Back' });

async function renderHeader(
  props: HeaderProps,
  { isFirst = false, Kind = Header }: { isFirst?: boolean; Kind?: typeof Header } = {},
) {
  const routes = isFirst ? [{ name: 'Home' }] : [{ name: 'Home' }, { name: 'Detail' }];
  await render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home">{() => isFirst && <Kind {...props} />}</Stack.Screen>
        <Stack.Screen name="Detail">{() => <Kind {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ThemeProvider },
  );
}

const custom = { headerLeft: () => <Text>Left</Text>, headerRight: () => <Text>Right</Text> };

it('goes back, except on the first screen or with `goBackCallback`', async () => {
  await renderHeader({}, { isFirst: true });
  expect(back()).toBeNull();

  const goBackCallback = jest.fn();
  await renderHeader({ goBackCallback });
  const arrow = back();
  if (!arrow) throw new Error('No arrow');
  await fireEvent.press(arrow);
  expect(goBackCallback).toHaveBeenCalledTimes(1);
  expect(back()).toBeOnTheScreen();
});

it.each([
  ['Header', Header, { isOffline: true }, false, false, true],
  ['Header', Header, { noHeaderLeft: true, noHeaderRight: true }, false, false, false],
  ['Header', Header, {}, false, true, true],
  ['HeaderAnimatable', HeaderAnimatable, { isOffline: true }, false, false, true],
  ['HeaderAnimatable', HeaderAnimatable, { noHeaderRight: true }, false, true, true],
])('%s (%#) shows the right parts', async (_, Kind, props, hasArrow, hasLeft, hasRight) => {
  await renderHeader({ ...props, options: custom }, { Kind });
  expect([back(), screen.queryByText('Left'), screen.queryByText('Right')].map(Boolean)).toEqual([
    hasArrow,
    hasLeft,
    hasRight,
  ]);
});

it('keeps the arrow of the animated header while offline', async () => {
  await renderHeader({ isOffline: true }, { Kind: HeaderAnimatable });
  expect(back()).toBeOnTheScreen();
});
