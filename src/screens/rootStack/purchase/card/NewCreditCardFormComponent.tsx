import { Keyboard } from 'react-native';
import { Controller, type UseFormReturn } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import type { SchemesData } from '@/data/bankCards';
import { cardNumberFormatter, Checkbox, useIsTextLarge, View } from '@tivra-uikit';

import { CardField } from './CardField';
import { CVV_LENGTH, isAcceptedNumber, isExpiry, isSecurityCode, type CardForm } from './cardRules';

interface NewCreditCardFormProps {
  form: UseFormReturn<CardForm>;
  schemesData: Partial<SchemesData>;
  canBeSaved: boolean;
}

/** The numbers of a new card. Each field hands over to the next one that still lacks something. */
export function NewCreditCardFormComponent({
  form: { control, getFieldState, setFocus },
  schemesData,
  canBeSaved,
}: NewCreditCardFormProps) {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const { schemes, isValidCard } = schemesData;

  function leaveNumber() {
    const { isDirty, invalid } = getFieldState('expirationDate');
    setFocus(isDirty && !invalid ? 'cvv' : 'expirationDate');
  }

  const half = isTextLarge ? undefined : 1;
  return (
    <View gap="200">
      <CardField
        control={control}
        name="cardNumber"
        rule={isAcceptedNumber(schemesData)}
        label={i18n.t('common.form.creditCard.panNumber')}
        mask={cardNumberFormatter}
        maxDigits={16}
        // All of its digits stay in sight.
        maxFontSizeMultiplier={1.2}
        autoComplete="cc-number"
        returnKeyType="next"
        testID="tivra-card-number"
        isError={Boolean(schemes?.length) && !isValidCard}
        onComplete={leaveNumber}
        onSubmitEditing={leaveNumber}
      />
      <View flexDirection={isTextLarge ? 'column' : 'row'} gap="200">
        <View flex={half}>
          <CardField
            control={control}
            name="expirationDate"
            rule={isExpiry}
            label={i18n.t('common.form.creditCard.expirationDate')}
            placeholder="MM / YY"
            autoComplete="cc-exp"
            returnKeyType="next"
            testID="tivra-card-expiry"
            onComplete={() => setFocus('cvv')}
            onSubmitEditing={() => setFocus('cvv')}
          />
        </View>
        <View flex={half}>
          <CardField
            control={control}
            name="cvv"
            rule={isSecurityCode}
            label={i18n.t('common.form.creditCard.cvv')}
            maxDigits={CVV_LENGTH}
            autoComplete="cc-csc"
            returnKeyType="done"
            testID="tivra-card-cvv"
            onSubmitEditing={Keyboard.dismiss}
          />
        </View>
      </View>
      {canBeSaved && (
        <Controller
          control={control}
          name="saveCard"
          render={({ field: { value, onChange } }) => (
            <Checkbox
              checked={value}
              label={i18n.t('creditCardScreen.saveCard')}
              onChange={() => onChange(!value)}
            />
          )}
        />
      )}
    </View>
  );
}
