import { useRoute, type RouteProp } from '@react-navigation/native';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { GIFT_CONFIGURATION } from '@/data/purchase';
import { FormPage, ShippingAddressFields, toShippingValues, useForm, useSend } from '@/shared/form';
import { QueryBoundary } from '@/shared/page';
import { Text } from '@qirv-uikit';

import { saveHomeAddress } from './deliveryAddresses';
import type { OrderNewCardStackParams } from './routes';

/** Adds or edits the user's own address, to have a new card sent there. */
export function NewCardDeliveryAddressScreen() {
  const { i18n } = useLocalization();
  const { params } = useRoute<RouteProp<OrderNewCardStackParams, 'NewCardDeliveryAddress'>>();
  const configuration = useCustomQuery(GIFT_CONFIGURATION);
  const form = useForm(toShippingValues(params?.address));
  const { send } = useSend(saveHomeAddress);
  return (
    <QueryBoundary query={configuration}>
      {({ giftConfiguration }) => (
        <FormPage
          form={form}
          submitLabel={i18n.t('newCardDeliveryAddressScreen.labelCTA')}
          onSubmit={({ country, ...address }) => send({ ...address, countryIsoCode: country })}
        >
          <Text role="heading" variant="bodyM2" weight="bold">
            {i18n.t('newCardDeliveryAddressScreen.description')}
          </Text>
          <ShippingAddressFields
            control={form.control}
            nameLabel={i18n.t('common.form.labelAddress')}
            countries={giftConfiguration?.shippingCountriesIso3 ?? []}
          />
        </FormPage>
      )}
    </QueryBoundary>
  );
}
