import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useLocalization } from '@/core/localization';
import { CustomKeyboard, GenericErrorComponent } from '@/shared/components';
import { isPositive } from '@/shared/format';
import { View } from '@tivra-uikit';

import type { PurchaseStackParams } from '../routes';
import { useStartPurchase } from '../useStartPurchase';
import { AmountDisplay } from './AmountDisplay';
import { CalculatorByAmountSummaryCard } from './CalculatorByAmountSummaryCard';
import { useAmountCalculator } from './useAmountCalculator';

/** First step for shops that sell cards by amount. */
export function CalculatorByAmountScreen() {
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByAmountV2'>>();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { i18n } = useLocalization();
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  useStartPurchase(params);
  const calculator = useAmountCalculator(params);
  const { amount, bounds, error, isLoading, isValid, suggestions, typeAmount, selectSuggestion } =
    calculator;

  if (error) {
    return (
      <GenericErrorComponent
        title={i18n.t('calculatorByAmount.error.title')}
        content={i18n.t('calculatorByAmount.error.content')}
        buttonLabel={i18n.t('calculatorByAmount.error.labelCTA')}
      />
    );
  }

  const goToNextStep = () =>
    navigation.navigate(params.shop.cardType === 'MULTI' ? 'Shipping' : 'SummaryTransaction');

  return (
    <View flex={1} backgroundColor="neutralBackgroundBase">
      <AmountDisplay
        amount={amount}
        bounds={bounds}
        refusal={calculator.refusal}
        {...suggestions}
        onSuggestion={selectSuggestion}
      />
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
        onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
      >
        <CalculatorByAmountSummaryCard
          isEmpty={!isPositive(amount)}
          isLoading={isLoading}
          isLeveled={calculator.isLeveled}
          refusal={calculator.refusal}
          remainingAmount={calculator.remainingAmount}
          fromBalance={calculator.fromBalance}
          shopFee={calculator.shopFee}
        />
      </ScrollView>
      <CustomKeyboard
        value={amount.value}
        onValue={typeAmount}
        onPress={goToNextStep}
        disableCTA={!isValid}
        disableShadow={visibleHeight >= contentHeight}
      />
    </View>
  );
}
