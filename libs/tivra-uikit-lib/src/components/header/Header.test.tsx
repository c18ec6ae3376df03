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
  { isFirst = false, Component = Header }: { isFirst?: boolean; Component?: typeof Header } = {},
) {
  const routes = isFirst ? [{ name: 'Home' }] : [{ name: 'Home' }, { name: 'Detail' }];
  await render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home">{() => isFirst && <Component {...props} />}</Stack.Screen>
        <Stack.Screen name="Detail">{() => <Component {...props} />}</Stack.Screen>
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
  const backButton = back();
  if (!backButton) throw new Error('No back button');
  await fireEvent.press(backButton);
  expect(goBackCallback).toHaveBeenCalledTimes(1);
  expect(back()).toBeOnTheScreen();
});

it.each([
  ['Header', Header, { isOffline: true }, false, false, true],
  ['Header', Header, { noHeaderLeft: true, noHeaderRight: true }, false, false, false],
  ['Header', Header, {}, false, true, true],
  ['HeaderAnimatable', HeaderAnimatable, { isOffline: true }, false, false, true],
  ['HeaderAnimatable', HeaderAnimatable, { noHeaderRight: true }, false, true, true],
])(
  '%s (%#) shows only the expected parts',
  async (_, Component, props, hasArrow, hasLeft, hasRight) => {
    await renderHeader({ ...props, options: custom }, { Component });
    expect([back(), screen.queryByText('Left'), screen.queryByText('Right')].map(Boolean)).toEqual([
      hasArrow,
      hasLeft,
      hasRight,
    ]);
  },
);

it('keeps the arrow of the animated header while offline', async () => {
  await renderHeader({ isOffline: true }, { Component: HeaderAnimatable });
  expect(back()).toBeOnTheScreen();
});
