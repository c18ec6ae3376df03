import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { setPurchaseInfos } from '@/data/purchase';
import { joinPhoneNumber } from '@/shared/form';
import { Page } from '@/shared/page';
import { Button, DisplayInputText } from '@qirv-uikit';

import type { PurchaseStackParams } from '../routes';
import { ShippingHeading } from './ShippingHeading';
import { toGiftAddress, type ShippingValues } from './shippingValues';

interface ShippingDetailsProps {
  values: ShippingValues;
  onEdit: () => void;
}

/** Shows the saved address for review before it becomes part of the order. */
export function ShippingDetails({ values, onEdit }: ShippingDetailsProps) {
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();
  const { country } = values;

  const rows = [
    ['common.form.lastName', values.lastName],
    ['common.form.firstName', values.firstName],
    ['common.form.address', values.addressLine1],
    ['common.form.addressLine2', values.addressLine2],
    ['common.form.zipCode', values.zipCode],
    ['common.form.city', values.city],
    ['common.form.country', i18n.find('common.countriesISO3', country) ?? country],
    ['common.form.phoneNumber', joinPhoneNumber(values)],
  ] as const;

  function goToNextStep() {
    setPurchaseInfos({ shippingAddress: toGiftAddress(values) });
    navigation.navigate('SummaryTransaction');
  }

  return (
    <Page
      footer={
        <>
          <Button
            label={i18n.t('shippingScreen.next')}
            disable={isOffline}
            onPress={goToNextStep}
          />
          <Button
            type="tertiary"
            label={i18n.t('shippingScreen.back')}
            onPress={() => navigation.popToTop()}
          />
        </>
      }
    >
      <ShippingHeading onEdit={onEdit} />
      {rows.map(([label, text]) => (
        <DisplayInputText key={label} labelText={i18n.t(label)} inputText={text} />
      ))}
    </Page>
  );
}
