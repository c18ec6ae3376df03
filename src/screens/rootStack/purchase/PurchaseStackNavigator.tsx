import { useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { getStackProps, renderRoutes, type RootStackParams } from '@/shared/routes';

import { purchaseSteps } from './routes';

const Stack = createNativeStackNavigator();

/** Starts with the amount or the quantity, depending on the shop. */
export function PurchaseStackNavigator() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<RootStackParams, 'PurchaseStack'>>();
  const purchase = 'shop' in params ? params : undefined;
  const isByQuantity = purchase?.shop.purchaseMode === 'QUANTITY';
  return (
    <Stack.Navigator
      {...getStackProps()}
      initialRouteName={isByQuantity ? 'CalculatorByQuantity' : 'CalculatorByAmountV2'}
    >
      {renderRoutes(Stack, purchaseSteps, i18n, {
        CalculatorByAmountV2: purchase,
        CalculatorByQuantity: purchase,
      })}
    </Stack.Navigator>
  );
}
