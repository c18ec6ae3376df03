import { Keyboard } from 'react-native';
import { Controller, useFormState, type UseFormReturn } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import type { SchemesData } from '@/data/bankCards';
import { FormArea, FormTextField, required } from '@/shared/form';
import { cardNumberFormatter, Checkbox, DATE_MMYY, useIsTextLarge, View } from '@tivra-uikit';

import { CVV_LENGTH, isAcceptedNumber, isExpiry, isSecurityCode, type CardForm } from './cardRules';

interface NewCreditCardFormProps {
  form: UseFormReturn<CardForm>;
  schemesData: Partial<SchemesData>;
  canBeSaved: boolean;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

export function NewCreditCardFormComponent({
  form: { control },
  schemesData,
  canBeSaved,
}: NewCreditCardFormProps) {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const { isValid } = useFormState({ control });
  return (
    <FormArea isValid={isValid} submit={Keyboard.dismiss}>
      <View gap="200">
        <FormTextField
          control={control}
          name="cardNumber"
          rules={[required, isAcceptedNumber(schemesData)]}
          label={i18n.t('common.form.creditCard.panNumber')}
          mask={cardNumberFormatter}
          format={digitsOf}
          focusNextWhenFull
          // Capped so that the whole number stays visible.
          maxFontSizeMultiplier={1.2}
          type="number-pad"
          autoComplete="cc-number"
          returnKeyType="next"
          testID="tivra-card-number"
        />
        <View flexDirection={isTextLarge ? 'column' : 'row'} gap="200">
          <View flex={isTextLarge ? undefined : 3}>
            <FormTextField
              control={control}
              name="expirationDate"
              rules={[required, isExpiry]}
              label={i18n.t('common.form.creditCard.expirationDate')}
              mask={DATE_MMYY}
              format={(text) => text.replace(/\s/g, '')}
              focusNextWhenFull
              type="number-pad"
              autoComplete="cc-exp"
              returnKeyType="next"
              testID="tivra-card-expiry"
            />
          </View>
          <View flex={isTextLarge ? undefined : 2}>
            <FormTextField
              control={control}
              name="cvv"
              rules={[required, isSecurityCode]}
              label={i18n.t('common.form.creditCard.cvv')}
              format={(text) => digitsOf(text).slice(0, CVV_LENGTH)}
              type="number-pad"
              autoComplete="cc-csc"
              returnKeyType="done"
              testID="tivra-card-cvv"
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
    </FormArea>
  );
}
