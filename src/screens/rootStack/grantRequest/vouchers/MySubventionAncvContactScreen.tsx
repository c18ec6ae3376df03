import { useLocalization } from '@/core/localization';
import { InformativeBanner } from '@/shared/components';
import {
  FormPage,
  FormTextField,
  isEmail,
  isValidPhoneNumber,
  required,
  toNationalNumber,
  useForm,
  type Rule,
} from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';

import { useStep } from '../steps/useStep';

const DIGITS = 10;
const france = { iso: 'FR', prefix: '+33' };

/** Leaves any other input unchanged, for the rule to reject. */
const toFrenchNumber = (text: string) =>
  isValidPhoneNumber(france, text) ? toNationalNumber(france, text) : text.trim();

const isFrenchNumber: Rule = (text, i18n) => {
  if (text.length !== DIGITS) {
    return i18n.t('mySubventionAncvContactScreen.textField.errorPhoneNumberFormat');
  }
  return RegexpPatterns.numericRegex.test(text)
    ? undefined
    : i18n.t('common.form.validationNumber');
};

/** Asks for the contact details that give access to digital vouchers. */
export function MySubventionAncvContactScreen() {
  const { i18n } = useLocalization();
  const { goToNextStep } = useStep('MySubventionAncvContact');
  const form = useForm({ email: '', phone: '' });
  return (
    <FormPage
      form={form}
      submitLabel={i18n.t('mySubventionAncvContactScreen.labelCTA')}
      onSubmit={({ email, phone }) => goToNextStep({ ancvConnectContactData: { email, phone } })}
    >
      <FormTextField
        control={form.control}
        name="email"
        label={i18n.t('common.form.mail')}
        rules={[required, isEmail]}
        type="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <FormTextField
        control={form.control}
        name="phone"
        label={i18n.t('mySubventionAncvContactScreen.placeholder.phoneNumber')}
        rules={[required, isFrenchNumber]}
        clean={toFrenchNumber}
        type="number-pad"
        returnKeyType="done"
        autoComplete="tel-national"
      />
      <InformativeBanner content={i18n.t('mySubventionAncvContactScreen.description')} />
    </FormPage>
  );
}
