import { useRoute, type RouteProp } from '@react-navigation/native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import type { ShippingAddress } from '@/data/address';
import { GIFT_CONFIGURATION } from '@/data/purchase';
import {
  AddressFields,
  atMost,
  FormPage,
  FormTextField,
  required,
  useForm,
  useSend,
} from '@/shared/form';
import { Loaded } from '@/shared/page';
import { getFontFamily, Text } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { saveHomeAddress } from './deliveryAddresses';
import type { OrderNewCardStackParams } from './routes';

/** Asks for the user's own address, to which a new card can be sent. */
export function NewCardDeliveryAddressScreen() {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();
  const { params } = useRoute<RouteProp<OrderNewCardStackParams, 'NewCardDeliveryAddress'>>();
  const configuration = useCustomQuery(GIFT_CONFIGURATION);
  const form = useForm(toValues(params?.address));
  const { send } = useSend(saveHomeAddress);
  return (
    <Loaded query={configuration}>
      {({ giftConfiguration }) => (
        <FormPage
          form={form}
          submitLabel={i18n.t('newCardDeliveryAddressScreen.labelCTA')}
          onSubmit={({ country, ...address }) => send({ ...address, countryIsoCode: country })}
        >
          <Text role="heading" variant="bodyM2" {...getFontFamily(fontFamily.inter, 'bold')}>
            {i18n.t('newCardDeliveryAddressScreen.description')}
          </Text>
          <FormTextField
            control={form.control}
            name="label"
            label={i18n.t('common.form.labelAddress')}
            rules={[required, atMost(36)]}
          />
          <FormTextField
            control={form.control}
            name="recipient"
            label={i18n.t('common.form.completeName')}
            rules={[required, atMost(255)]}
            autoComplete="name"
          />
          <AddressFields
            control={form.control}
            countries={giftConfiguration?.shippingCountriesIso3 ?? []}
          />
        </FormPage>
      )}
    </Loaded>
  );
}

const toValues = (address?: ShippingAddress) => ({
  label: address?.label ?? '',
  recipient: address?.recipient ?? '',
  addressLine1: address?.addressLine1 ?? '',
  addressLine2: address?.addressLine2 ?? '',
  zipCode: address?.zipCode ?? '',
  city: address?.city ?? '',
  country: address?.countryIsoCode ?? '',
});
