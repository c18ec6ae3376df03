import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useBeneficiaryId, useInformationsTopUp } from '@/data/mealCard';
import { AutoHeightImage } from '@/shared/components';
import { useSend } from '@/shared/form';
import { formatMoney } from '@/shared/format';
import { Page } from '@/shared/page';
import { Button, Text, useScreenSpacing } from '@qirv-uikit';

import { useSheetAppearance } from '../paymentSheet';
import { AmountChangedError, settleTopUp } from './settleTopUp';

const nothing = { currency: 'EUR', value: '0' };

/** Lets the user pay what their bank had refused. */
export function RegularizePaymentTopUpScreen() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const beneficiaryId = useBeneficiaryId();
  const appearance = useSheetAppearance();
  const { data } = useInformationsTopUp('cache-first');
  const { send, isSending } = useSend(settleTopUp, {
    failure: (error) =>
      error instanceof AmountChangedError ? i18n.t('common.sending.outdated') : undefined,
    // The top-up's new state opens the next screen.
    onDone: () => undefined,
  });
  const amountDue = data?.unpaidAmount?.value ?? '';
  const amount = formatMoney(data?.unpaidAmount ?? nothing) ?? '';

  return (
    <Page
      footer={
        <Button
          testID="tivra-on-boarding-top-up-cta"
          label={i18n.t('topUpRegularizePayment.cta')}
          isLoading={isSending}
          onPress={() =>
            void send({ beneficiaryId, appearance, amountDue, isFocused: navigation.isFocused })
          }
        />
      }
    >
      <AutoHeightImage source={Assets.ON_BOARDING_TOP_UP} width={width - 2 * margin} />
      <Text variant="bodyM1">{i18n.t('topUpRegularizePayment.description', { amount })}</Text>
    </Page>
  );
}
