import type { Control } from 'react-hook-form';

import { useLocalization } from '@/core/localization';

import { FormSelectField } from './FormSelectField';
import { FormTextField } from './FormTextField';
import { narrowControl } from './narrowControl';
import { isZipCode, maxLength, minLength, required } from './rules';

export interface AddressValues {
  addressLine1: string;
  addressLine2: string;
  zipCode: string;
  city: string;
  /** ISO 3166 alpha-3 code. */
  country: string;
}

export interface AddressFieldsProps<Values extends AddressValues> {
  control: Control<Values>;
  /** Selectable countries, as alpha-3 codes. */
  countries: readonly string[];
  /** Maximum lengths, if there are any. */
  limits?: { addressLine1: number; addressLine2: number; city: number };
  /** Focuses the city when the form opens, for an address that already has its postcode. */
  autoFocusCity?: boolean;
}

const ZIP_CODE_LENGTH = 5;
const unlimited = { addressLine1: Infinity, addressLine2: Infinity, city: Infinity };

/** Fields for a postal address. */
export function AddressFields<Values extends AddressValues>({
  control,
  countries,
  limits = unlimited,
  autoFocusCity,
}: AddressFieldsProps<Values>) {
  const { i18n } = useLocalization();
  const address = narrowControl<AddressValues, Values>(control);
  return (
    <>
      <FormTextField
        control={address}
        name="addressLine1"
        label={i18n.t('common.form.address')}
        rules={[required, maxLength(limits.addressLine1)]}
        autoComplete="address-line1"
      />
      <FormTextField
        control={address}
        name="addressLine2"
        label={i18n.t('common.form.addressLine2')}
        rules={[maxLength(limits.addressLine2)]}
        autoComplete="address-line2"
      />
      <FormTextField
        control={address}
        name="zipCode"
        label={i18n.t('common.form.zipCode')}
        rules={[required, minLength(4), maxLength(ZIP_CODE_LENGTH), isZipCode]}
        type="number-pad"
        returnKeyType="done"
        autoComplete="postal-code"
        maxLength={ZIP_CODE_LENGTH}
        focusNextWhenFull
      />
      <FormTextField
        control={address}
        name="city"
        label={i18n.t('common.form.city')}
        rules={[required, maxLength(limits.city)]}
        autoFocus={autoFocusCity}
      />
      <FormSelectField
        control={address}
        name="country"
        label={i18n.t('common.form.country')}
        rules={[required]}
        items={countries}
        getLabel={(code) => i18n.find('common.countriesISO3', code) ?? code}
      />
    </>
  );
}
