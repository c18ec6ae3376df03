import { useFormState } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import type { Recipient } from '@/data/distributions';
import { CloseButton } from '@/shared/components';
import {
  amountBetween,
  FormAmountField,
  FormArea,
  FormTextField,
  isAmount,
  isEmail,
  required,
  useForm,
} from '@/shared/form';
import { Button, Text, View } from '@qirv-uikit';

import { isOtherPerson, toMoney, type Bounds } from '../rules';

interface NewRecipientFormProps {
  /** The recipient being edited, or undefined for a new one. */
  recipient: Recipient | undefined;
  others: readonly Recipient[];
  ownMail: string | null | undefined;
  currency: string;
  bounds: Bounds;
  onSave: (recipient: Recipient) => void;
  onDelete: () => void;
  onClose: () => void;
}

/** Form for a recipient and their amount. */
export function NewRecipientForm({
  recipient,
  others,
  ownMail,
  currency,
  bounds,
  onSave,
  onDelete,
  onClose,
}: NewRecipientFormProps) {
  const { i18n } = useLocalization();
  const form = useForm({
    lastName: recipient?.lastName ?? '',
    firstName: recipient?.firstName ?? '',
    mail: recipient?.mail ?? '',
    amount: recipient?.sharedAmount.value ?? '',
  });
  const { control } = form;
  const { isValid } = useFormState({ control });
  const texts = 'sharedDistribution.recipientsSelectionScreen';

  const submit = () =>
    void form.handleSubmit(({ amount, mail, ...names }) =>
      onSave({ ...names, mail: mail.toLowerCase(), sharedAmount: toMoney(amount, currency) }),
    )();

  return (
    <View gap="spacing200">
      <CloseButton onPressClose={onClose} />
      <Text role="heading" variant="headingM" textAlign="center">
        {i18n.t(`${texts}.modalTitle`)}
      </Text>
      <FormArea isValid={isValid} submit={submit}>
        <FormTextField
          control={control}
          name="lastName"
          label={i18n.t('common.form.lastName')}
          rules={[required]}
        />
        <FormTextField
          control={control}
          name="firstName"
          label={i18n.t('common.form.firstName')}
          rules={[required]}
        />
        <FormTextField
          control={control}
          name="mail"
          type="email-address"
          autoCapitalize="none"
          label={i18n.t('common.form.mail')}
          rules={[required, isEmail, isOtherPerson(others, ownMail)]}
        />
        <FormAmountField
          control={control}
          name="amount"
          currency={currency}
          label={i18n.t('common.form.amount')}
          rules={[required, isAmount, amountBetween(bounds.min, bounds.max)]}
        />
      </FormArea>
      <View flexDirection="row" gap="spacing150">
        {recipient && (
          <View flex={1}>
            <Button
              testID="tivra-new-recipient-modal-button-delete"
              type="secondary"
              label={i18n.t(`${texts}.modalDelete`)}
              onPress={onDelete}
            />
          </View>
        )}
        <View flex={1}>
          <Button
            testID={`tivra-new-recipient-modal-button-validate${recipient ? '-infos' : ''}`}
            label={i18n.t(`${texts}.modalValidate`)}
            disable={!isValid}
            onPress={submit}
          />
        </View>
      </View>
    </View>
  );
}
