import { useFormState } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import {
  FormArea,
  FormSelectField,
  FormTextField,
  maxLength,
  minLength,
  required,
  useForm,
  type Rule,
} from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';
import { Button } from '@qirv-uikit';

import type { CardOwner } from './holders';

const isName: Rule = (text, i18n) =>
  RegexpPatterns.nameValidation.test(text)
    ? undefined
    : i18n.t('common.form.validationFormatString');

const nameRules = [required, minLength(2), maxLength(50), isName];

interface NominativeFormProps {
  formData: CardOwner | undefined;
  onSubmit: (owner: CardOwner) => void;
}

/** Asks for one ticket's holder. */
export function NominativeForm({
  formData = { civility: '', firstName: '', lastName: '' },
  onSubmit,
}: NominativeFormProps) {
  const { i18n } = useLocalization();
  const form = useForm(formData);
  const { control } = form;
  const { isValid } = useFormState({ control });
  const submit = () => void form.handleSubmit(onSubmit)();
  return (
    <FormArea isValid={isValid} submit={submit}>
      <FormSelectField
        control={control}
        name="civility"
        label={i18n.t('common.form.civility')}
        rules={[required]}
        items={[
          i18n.t('common.gender.feminine'),
          i18n.t('common.gender.masculine'),
          i18n.t('common.gender.common'),
        ]}
        getLabel={(civility) => civility}
      />
      <FormTextField
        control={control}
        name="firstName"
        label={i18n.t('common.form.firstName')}
        rules={nameRules}
      />
      <FormTextField
        control={control}
        name="lastName"
        label={i18n.t('common.form.lastName')}
        rules={nameRules}
      />
      <Button
        label={i18n.t('nominativeFormScreen.saveButtonLabel')}
        disable={!isValid}
        onPress={submit}
      />
    </FormArea>
  );
}
