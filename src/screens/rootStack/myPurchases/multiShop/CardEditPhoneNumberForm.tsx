import { useFormState } from 'react-hook-form';

import type { MutationClient } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { saveCardPhone, type PurchasedCard } from '@/data/purchasedCards';
import {
  joinPhoneNumber,
  PhoneFields,
  splitPhoneNumber,
  useForm,
  useSend,
  type CountryCode,
  type PhoneValues,
} from '@/shared/form';
import { Button, View } from '@qirv-uikit';

export interface CardEditPhoneNumberFormProps {
  card: PurchasedCard;
  defaultPhoneNumber: string;
  countries: readonly CountryCode[];
  /** Also called if saving failed. */
  onSubmit: () => void;
}

export function CardEditPhoneNumberForm({
  card,
  defaultPhoneNumber,
  countries,
  onSubmit,
}: CardEditPhoneNumberFormProps) {
  const { i18n } = useLocalization();
  const form = useForm<PhoneValues>(splitPhoneNumber(defaultPhoneNumber, countries));
  const { isValid } = useFormState({ control: form.control });

  async function save(client: MutationClient, values: PhoneValues) {
    try {
      return await saveCardPhone(client, { card, phoneNumber: joinPhoneNumber(values) });
    } catch (error) {
      onSubmit();
      throw error;
    }
  }

  const { send, isSending } = useSend(save, {
    failure: i18n.t('cardEditPhoneModal.snackbarMessageError'),
    onDone: onSubmit,
  });
  return (
    <View gap="spacing200">
      <PhoneFields control={form.control} countries={countries} />
      <Button
        testID="tivra-component-card-edit-phone-number-confirm-cta"
        label={i18n.t('cardEditPhoneModal.buttonLabel')}
        disable={!isValid}
        isLoading={isSending}
        onPress={() => void form.handleSubmit(send)()}
      />
    </View>
  );
}
