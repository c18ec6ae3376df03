import { useLocalization } from '@/core/localization';
import {
  AddressFields,
  FormPage,
  FormTextField,
  PhoneFields,
  required,
  useForm,
  type CountryCode,
} from '@/shared/form';

import { ShippingHeading } from './ShippingHeading';
import type { ShippingValues } from './shippingValues';

interface ShippingFormProps {
  /** Initial values. */
  values: ShippingValues;
  phoneCountries: readonly CountryCode[];
  countries: readonly string[];
  onSubmit: (values: ShippingValues) => void;
}

export function ShippingForm({ values, phoneCountries, countries, onSubmit }: ShippingFormProps) {
  const { i18n } = useLocalization();
  const form = useForm(values);
  const { control } = form;
  return (
    <FormPage form={form} submitLabel={i18n.t('shippingScreen.save')} onSubmit={onSubmit}>
      <ShippingHeading />
      <FormTextField
        control={control}
        name="lastName"
        label={i18n.t('common.form.lastName')}
        rules={[required]}
        autoComplete="family-name"
      />
      <FormTextField
        control={control}
        name="firstName"
        label={i18n.t('common.form.firstName')}
        rules={[required]}
        autoComplete="given-name"
      />
      <AddressFields control={control} countries={countries} />
      <PhoneFields control={control} countries={phoneCountries} />
    </FormPage>
  );
}
