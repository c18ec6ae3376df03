import { useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useLocalization } from '@/core/localization';
import { getStackProps, renderRoutes, type RootStackParams } from '@/shared/routes';

import { cardActivationStack } from './cardActivationStack';
import { CardActivationStackContext } from './CardActivationStackContext';

const Stack = createNativeStackNavigator();

/** The flow for activating a physical card, or for showing its PIN. */
export function CardActivationStackNavigator() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'CardActivation'>>();
  const { screen: _, ...shared } = params;
  const [pin, setPin] = useState('');
  const [isFromScan, setIsFromScan] = useState(false);
  const names = Object.keys(cardActivationStack);
  return (
    <CardActivationStackContext value={{ pin, setPin, isFromScan, setIsFromScan }}>
      <Stack.Navigator {...getStackProps()} screenOptions={{ gestureEnabled: false }}>
        {renderRoutes(
          Stack,
          cardActivationStack,
          i18n,
          Object.fromEntries(names.map((name) => [name, shared])),
        )}
      </Stack.Navigator>
    </CardActivationStackContext>
  );
}
