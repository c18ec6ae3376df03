import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { DefaultTivraHeader } from '@/shared/headers';
import { ThemeProvider } from '@tivra-uikit';

import { GenericErrorComponent } from './GenericErrorComponent';
import { OfflineScreen } from './OfflineScreen';

const Stack = createNativeStackNavigator();
const steps = ['error', 'offline', 'content'] as const;

/** Shows an error, then the offline page, then its content. */
function Screen() {
  const [step, setStep] = useState(0);
  const next = () => setStep(step + 1);
  if (steps[step] === 'error') return <GenericErrorComponent onPress={next} />;
  if (steps[step] === 'offline') {
    return (
      <>
        <OfflineScreen redirectToPurchase={false} />
        <Text onPress={next}>Back online</Text>
      </>
    );
  }
  return <Text>Content</Text>;
}

const show = (headerShown: boolean) =>
  render(
    <ThemeProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="Orders"
            component={Screen}
            options={{
              headerShown,
              headerTitle: 'My orders',
              header: (props) => <DefaultTivraHeader {...props} />,
            }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );

test.each([true, false])('restores the screen’s header: %s', async (headerShown) => {
  const user = userEvent.setup();
  await show(headerShown);
  expect(screen.queryByText('My orders')).toBeNull();

  await user.press(screen.getByTestId('tivra-purchase-error-primary-cta'));
  expect(screen.getByTestId('tivra-offline-screen')).toBeOnTheScreen();
  expect(screen.queryByText('My orders')).toBeNull();

  await user.press(screen.getByText('Back online'));
  expect(screen.getByText('Content')).toBeOnTheScreen();
  expect(screen.queryAllByText('My orders')).toHaveLength(headerShown ? 1 : 0);
});
