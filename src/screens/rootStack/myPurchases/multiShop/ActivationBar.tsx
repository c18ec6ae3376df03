import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { usePageFooter } from '@/shared/hooks';
import { CardShowPinFlow, PhysicalCardType } from '@/shared/routes';
import { Button, useScreenSpacing } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

/** Sticky footer to activate a card that has been shipped. */
export function ActivationBar({ card }: { card: PurchasedCard }) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const { colors, spacing } = useTheme();
  const { margin } = useScreenSpacing();
  const { bottom } = useSafeAreaInsets();
  const activate = () =>
    navigation.navigate('CardActivation', {
      screen: 'CardActivationModeScreen',
      item: card,
      cardShowPinFlow: CardShowPinFlow.Multi_Activate_Card,
      cardId: card.id,
      cardType: PhysicalCardType.Multi,
      amount: card.price,
    });
  return (
    <View
      onLayout={usePageFooter()}
      style={[
        styles.bar,
        {
          paddingHorizontal: margin,
          paddingTop: spacing.spacing200,
          paddingBottom: bottom + spacing.spacing200,
          backgroundColor: colors.white,
        },
      ]}
    >
      <Button
        testID="tivra-purchase-tab-my-card-active-is-shipped-cta"
        label={i18n.t('purchases.voucher.activateMultiLabelCTA')}
        onPress={activate}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
