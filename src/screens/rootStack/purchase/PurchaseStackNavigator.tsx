import { useRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { formatMoney, isPositive } from '@/shared/format';
import { DefaultTivraHeader } from '@/shared/headers';
import type { ModalParams, NewPurchaseParams, PurchaseStackParams } from '@/shared/routes';
import { HeaderAnimatable } from '@tivra-uikit/components/header';
import { useTheme } from '@tivra-uikit/theme';

import { ComingSoonScreen } from '../comingSoon/ComingSoonScreen';
import { CalculatorByAmountScreen } from './calculator/CalculatorByAmountScreen';
import { PurchaseConfirmationScreen } from './confirmation/PurchaseConfirmationScreen';
import { SummaryTransactionScreen } from './summary/SummaryTransactionScreen';

const Stack = createNativeStackNavigator<PurchaseStackParams>();

/** The steps that arrive with a later version, each with its title. */
const comingSoon = [
  ['CalculatorByQuantity', 'calculatorByQuantity.title'],
  ['NominativeScreen', 'nominativeFormScreen.title'],
  ['Shipping', 'shippingScreen.title'],
  ['CreditCardScreen', 'creditCardScreen.title'],
  ['CreditCardScanScreen', 'creditCardScreen.title'],
] as const;

/** A purchase, step by step: from an amount to the card. */
export function PurchaseStackNavigator() {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const { params } = useRoute<RouteProp<ModalParams, 'PurchaseStack'>>();
  const purchase = 'shop' in params ? params : undefined;
  const isByQuantity = purchase?.shop.purchaseMode === 'QUANTITY';

  const describeBalance = ({ endowment }: Partial<NewPurchaseParams> = {}) =>
    isPositive(endowment?.remainingAmount)
      ? `${i18n.t('calculatorByAmount.subTitle')}${formatMoney(endowment?.remainingAmount) ?? '0'}`
      : undefined;

  return (
    <Stack.Navigator
      initialRouteName={isByQuantity ? 'CalculatorByQuantity' : 'CalculatorByAmountV2'}
    >
      <Stack.Screen
        name="CalculatorByAmountV2"
        component={CalculatorByAmountScreen}
        initialParams={purchase}
        options={({ route }) => ({
          header: (props) => (
            <DefaultTivraHeader
              {...props}
              title={i18n.t('calculatorByAmount.title')}
              subTitle={describeBalance(route.params)}
            />
          ),
        })}
      />
      {comingSoon.map(([name, title]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={ComingSoonScreen}
          options={{
            headerTitle: i18n.t(title),
            header: (props) => <DefaultTivraHeader {...props} />,
          }}
        />
      ))}
      <Stack.Screen
        name="SummaryTransaction"
        component={SummaryTransactionScreen}
        options={{
          title: i18n.t('summaryTransactionScreen.title'),
          header: ({ options }) => (
            <HeaderAnimatable
              options={options}
              position="absolute"
              shouldKeepBackIconColor
              headerTitleStyle={{ color: colors.neutralForegroundBase }}
            />
          ),
        }}
      />
      <Stack.Screen
        name="PurchaseConfirmationScreen"
        component={PurchaseConfirmationScreen}
        options={{ headerShown: false, gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
