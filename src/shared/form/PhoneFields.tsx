import { useWatch, type Control } from 'react-hook-form';

import { useLocalization } from '@/core/localization';

import { FormSelectField } from './FormSelectField';
import { FormTextField } from './FormTextField';
import { narrowControl } from './narrowControl';
import { isValidPhoneNumber, type CountryCode, type PhoneValues } from './phoneNumber';
import { required, type Rule } from './rules';

export interface PhoneFieldsProps<Values extends PhoneValues> {
  control: Control<Values>;
  countries: readonly CountryCode[];
}

const isPhoneNumber =
  (country: CountryCode | null): Rule =>
  (text, i18n) =>
    isValidPhoneNumber(country, text) ? undefined : i18n.t('common.form.validationPhone');

/** A phone number with its country. `splitPhoneNumber` returns the initial values. */
export function PhoneFields<Values extends PhoneValues>({
  control,
  countries,
}: PhoneFieldsProps<Values>) {
  const { i18n } = useLocalization();
  const phone = narrowControl<PhoneValues, Values>(control);
  const country = useWatch({ control: phone, name: 'phoneCountry' });
  return (
    <>
      <FormSelectField
        control={phone}
        name="phoneCountry"
        label={i18n.t('common.form.phoneCountry')}
        rules={[required]}
        items={countries}
        getLabel={({ iso, prefix }) =>
          `${i18n.find('common.countriesISO2', iso) ?? iso} (${prefix})`
        }
      />
      <FormTextField
        control={phone}
        name="phoneNumber"
        label={i18n.t('common.form.phoneNumber')}
        rules={[required, isPhoneNumber(country)]}
        type="phone-pad"
        autoComplete="tel-national"
      />
    </>
  );
}
