import { useNavigation } from '@react-navigation/native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useRemoteConfigJsonValue } from '@/core/remoteConfig';
import { useInformationsTopUp, type MealCard } from '@/data/mealCard';
import { TopupStatusEnum } from '@/graphql/schema';
import { Divider } from '@/shared/components';
import { cardIcon, getFontFamily, MenuItem, Text, useScreenSpacing, View } from '@qirv-uikit';
import { useIsTextLarge } from '@tivra-uikit';

import { ContactlessSwitch } from './ContactlessSwitch';
import { hasWalletEntry, WalletEntry } from './WalletEntry';

/** Contactless payment, top-up by bank card, and the phone's wallet. */
export function PaymentOptions({ card }: { card: MealCard }) {
  const isTextLarge = useIsTextLarge();
  const { i18n } = useLocalization();
  const { isTopUpActivate } = useRemoteConfigJsonValue();
  return (
    <View
      backgroundColor="white"
      borderRadius="radii200"
      padding={isTextLarge ? 'spacing200' : 'spacing300'}
    >
      <Text role="heading" variant="headingS" weight="bold" marginBottom="spacing300">
        {i18n.t('foodCard.paymentOptions')}
      </Text>
      {card.contactlessPayment !== undefined && <ContactlessSwitch key={card.id} card={card} />}
      {isTopUpActivate && (
        <>
          <Divider />
          <TopUpEntry />
        </>
      )}
      {hasWalletEntry && (
        <>
          <Divider />
          <WalletEntry />
        </>
      )}
    </View>
  );
}

function TopUpEntry() {
  const { i18n } = useLocalization();
  const { isLarge } = useScreenSpacing();
  const navigation = useNavigation();
  const { data } = useInformationsTopUp('network-only');

  function open() {
    void track('payOverBalance');
    navigation.navigate('TopUpStack');
  }

  return (
    <MenuItem
      testID="tivra-topup-redirection-cta"
      title={i18n.t('foodCard.topup')}
      titleStyle={getFontFamily('Inter', 'regular')}
      icon={isLarge ? cardIcon : undefined}
      iconSize={24}
      highlight={data?.topupStatusEnum?.status === TopupStatusEnum.Inactivated}
      onPress={open}
    />
  );
}
