import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useBeneficiaryId } from '@/data/mealCard';
import { AutoHeightImage } from '@/shared/components';
import { useSend } from '@/shared/form';
import { Page } from '@/shared/page';
import { Button, Text, useScreenSpacing } from '@qirv-uikit';

import { PaymentSheetError, useSheetAppearance } from '../paymentSheet';
import { linkBankCard } from './linkBankCard';
import { OnBoardingSuccessComponent } from './OnBoardingSuccessComponent';

/** Explains the top-up, and links the bank card that pays it. */
export function OnBoardingTopUpScreen() {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const beneficiaryId = useBeneficiaryId();
  const appearance = useSheetAppearance(i18n.t('topUpOnBoarding.confirmCta'));
  const [isLinked, setIsLinked] = useState(false);
  const { send, isSending } = useSend(linkBankCard, {
    failure: (error) => {
      const text = i18n.t('common.error.generic');
      return error instanceof PaymentSheetError ? `${text} ${error.message}` : text;
    },
    onDone: setIsLinked,
  });
  if (isLinked) return <OnBoardingSuccessComponent />;

  const label = `${i18n.t('topUpOnBoarding.cardSuffix')} 1`;
  return (
    <Page
      footer={
        <Button
          testID="tivra-on-boarding-top-up-cta"
          label={i18n.t('topUpOnBoarding.cta')}
          isLoading={isSending}
          onPress={() =>
            void send({ beneficiaryId, label, appearance, isFocused: navigation.isFocused })
          }
        />
      }
    >
      <AutoHeightImage source={Assets.ON_BOARDING_TOP_UP} width={width - 2 * margin} />
      <Text role="heading" variant="headingM" weight="semi-bold">
        {i18n.t('topUpOnBoarding.titleDescription')}
      </Text>
      <Text variant="bodyM1">{i18n.t('topUpOnBoarding.description')}</Text>
    </Page>
  );
}
