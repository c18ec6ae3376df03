/*
 * Puts the field types of the shared form on one page, inside a navigator of its own. One useForm
 * call holds the values, and each field finds its own through control and its name, so the names
 * must match the keys of defaultValues.
 */
import type { UploadFile } from '@/core/gateway';
import {
  AddressFields,
  amountBetween,
  FormAmountField,
  FormDateField,
  FormDocumentsField,
  FormPage,
  isEmail,
  FormTextField,
  PhoneFields,
  required,
  splitPhoneNumber,
  useForm,
} from '@/shared/form';

import { Section } from '../Section';
import { Stack } from './Stack';

/**
 * Used both to split the phone number and to offer the choices, so the prefix that was split off
 * is among them.
 */
const countries = [
  { iso: 'FR', prefix: '+33' },
  { iso: 'BE', prefix: '+32' },
];

/**
 * The empty birthDate falls under the required rule, and the amount of 120,50 is above the upper
 * bound of 100. The phone parts are spread in last, so they would replace an earlier key of the
 * same name.
 */
const defaultValues = {
  mail: 'lea@',
  birthDate: '',
  amount: '120,50',
  documents: [] as readonly UploadFile[],
  addressLine1: '3 place du Marché',
  addressLine2: '',
  zipCode: '69003',
  city: 'Lyon',
  country: 'FRA',
  ...splitPhoneNumber('+33612345678', countries),
};

function EveryField() {
  const form = useForm(defaultValues);
  const { control } = form;
  return (
    <FormPage form={form} submitLabel="Enregistrer" onSubmit={() => undefined}>
      <FormTextField control={control} name="mail" label="E-mail" rules={[required, isEmail]} />
      <FormDateField control={control} name="birthDate" label="Né(e) le" rules={[required]} />
      <FormAmountField
        control={control}
        name="amount"
        label="Montant"
        rules={[required, amountBetween(1, 100)]}
      />
      <AddressFields control={control} countries={['FRA', 'BEL']} />
      <PhoneFields control={control} countries={countries} />
      <FormDocumentsField control={control} name="documents" label="Justificatif" maxFiles={2} />
    </FormPage>
  );
}

export function Form() {
  return (
    <Section title="Form">
      <Stack height={1200} screen={EveryField} options={{ headerTitle: 'Mes informations' }} />
    </Section>
  );
}
