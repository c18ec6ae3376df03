import { useWatch } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import { PacPerkUtilisationAncvPaperDomicileAddressCountry as Country } from '@/graphql/schema';
import {
  FormPage,
  FormSelectField,
  FormTextField,
  minLength,
  required,
  useForm,
} from '@/shared/form';

import { useStep } from '../steps/useStep';
import { countryNames, isPostalCodeOf, noLongerThan, type CountryName } from './addressRules';

interface HomeAddress {
  addressLine1: string;
  zipCode: string;
  city: string;
  country: CountryName | null;
  addressLine2: string;
}

/** Asks for the address that paper vouchers are sent to. */
export function MySubventionAncvAddressScreen() {
  const { i18n } = useLocalization();
  const { goToNextStep } = useStep('MySubventionAncvAddress');
  const form = useForm<HomeAddress>({
    addressLine1: '',
    zipCode: '',
    city: '',
    country: null,
    addressLine2: '',
  });
  const { control } = form;
  const country = useWatch({ control, name: 'country' });

  function finish({ addressLine1, addressLine2, city, country: name, zipCode }: HomeAddress) {
    goToNextStep({
      ancvPaperDomicileAddress: {
        address: addressLine1,
        additionalAddress: addressLine2,
        city,
        postalCode: zipCode,
        country: name ? Country[name] : undefined,
      },
    });
  }

  return (
    <FormPage
      form={form}
      submitLabel={i18n.t('mySubventionAncvAddressScreen.labelCTA')}
      onSubmit={finish}
    >
      <FormTextField
        control={control}
        name="addressLine1"
        label={i18n.t('common.form.address')}
        rules={[required, noLongerThan(38)]}
        autoComplete="address-line1"
      />
      <FormTextField
        control={control}
        name="zipCode"
        label={i18n.t('common.form.zipCode')}
        rules={[required, minLength(4), noLongerThan(10), isPostalCodeOf(country)]}
        clean={(text) => text.trim().toUpperCase()}
        type={country === 'Andorre' ? 'default' : 'number-pad'}
        autoCapitalize="characters"
        returnKeyType="done"
        autoComplete="postal-code"
      />
      <FormTextField
        control={control}
        name="city"
        label={i18n.t('common.form.city')}
        rules={[required, noLongerThan(32)]}
      />
      <FormSelectField
        control={control}
        name="country"
        label={i18n.t('common.form.country')}
        rules={[required]}
        items={countryNames}
        getLabel={(name) => name}
      />
      <FormTextField
        control={control}
        name="addressLine2"
        label={i18n.t('common.form.addressLine2')}
        rules={[noLongerThan(38)]}
        autoComplete="address-line2"
      />
    </FormPage>
  );
}
