import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useInformationsTopUp } from '@/data/mealCard';
import { DefaultTivraHeader } from '@/shared/headers';
import { QueryBoundary } from '@/shared/page';
import { getStackProps, renderRoutes } from '@/shared/routes';

import { OnboardingContext } from './OnboardingContext';
import { chooseScreen, topUpStack, type TopUpScreenName } from './topUpStack';

const Stack = createNativeStackNavigator();

/** Only ever has one screen, which depends on the state of the top-up. */
export function TopUpStackNavigator() {
  const { i18n } = useLocalization();
  const information = useInformationsTopUp('network-only');
  const { data } = information;
  const [currentScreen, setCurrentScreen] = useState<TopUpScreenName>();
  const name = data && chooseScreen(data, currentScreen);
  if (name && name !== currentScreen) setCurrentScreen(name);
  return (
    <OnboardingContext value={() => setCurrentScreen(undefined)}>
      <Stack.Navigator {...getStackProps()} screenOptions={{ animation: 'fade' }}>
        {name ? (
          renderRoutes(Stack, { [name]: topUpStack[name] }, i18n)
        ) : (
          <Stack.Screen
            name="TopUpLoading"
            options={{
              headerTitle: i18n.t('topUp.title'),
              header: (props) => <DefaultTivraHeader {...props} />,
            }}
          >
            {() => <QueryBoundary query={information}>{() => null}</QueryBoundary>}
          </Stack.Screen>
        )}
      </Stack.Navigator>
    </OnboardingContext>
  );
}
