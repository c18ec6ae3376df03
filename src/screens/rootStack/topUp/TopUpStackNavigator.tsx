import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useInformationsTopUp } from '@/data/mealCard';
import { DefaultTivraHeader } from '@/shared/headers';
import { QueryBoundary } from '@/shared/page';
import { getStackProps, renderRoutes } from '@/shared/routes';

import { LinkingContext } from './LinkingContext';
import { chooseScreen, topUpStack, type TopUpScreenName } from './topUpStack';

const Stack = createNativeStackNavigator();

/** Only ever has one screen, which depends on the state of the top-up. */
export function TopUpStackNavigator() {
  const { i18n } = useLocalization();
  const information = useInformationsTopUp('network-only');
  const { data } = information;
  const [shown, setShown] = useState<TopUpScreenName>();
  const name = data && chooseScreen(data, shown);
  if (name && name !== shown) setShown(name);
  return (
    <LinkingContext value={() => setShown(undefined)}>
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
    </LinkingContext>
  );
}
