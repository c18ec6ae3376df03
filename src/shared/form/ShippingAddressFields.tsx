import type { Control } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import type { ShippingAddress } from '@/data/address';

import { AddressFields, type AddressValues } from './AddressFields';
import { FormTextField } from './FormTextField';
import { maxLength, required } from './rules';

export interface ShippingAddressValues extends AddressValues {
  /** The user's own name for the address. */
  label: string;
  recipient: string;
}

export const toShippingValues = (address?: ShippingAddress | null): ShippingAddressValues => ({
  label: address?.label ?? '',
  recipient: address?.recipient ?? '',
  addressLine1: address?.addressLine1 ?? '',
  addressLine2: address?.addressLine2 ?? '',
  zipCode: address?.zipCode ?? '',
  city: address?.city ?? '',
  country: address?.countryIsoCode ?? '',
});

interface ShippingAddressFieldsProps {
  control: Control<ShippingAddressValues>;
  /** Label of the field for the address's name. */
  nameLabel: string;
  countries: readonly string[];
  autoFocusCity?: boolean;
}

/** Fields for the user's only shipping address. */
export function ShippingAddressFields({
  control,
  nameLabel,
  countries,
  autoFocusCity,
}: ShippingAddressFieldsProps) {
  const { i18n } = useLocalization();
  return (
    <>
      <FormTextField
        control={control}
        name="label"
        label={nameLabel}
        rules={[required, maxLength(36)]}
      />
      <FormTextField
        control={control}
        name="recipient"
        label={i18n.t('common.form.completeName')}
        rules={[required, maxLength(255)]}
        autoComplete="name"
      />
      <AddressFields
        control={control}
        countries={countries}
        limits={{ addressLine1: 255, addressLine2: 38, city: 30 }}
        autoFocusCity={autoFocusCity}
      />
    </>
  );
}
