import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animation, Assets } from '@/assets';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useBlockBackButton } from '@/shared/hooks';
import { navigationRef } from '@/shared/routes';
import { Button, Text, View } from '@tivra-uikit';

import { describeSent, getTotal } from './rules';
import { useSharing } from './SharedDistributionsStackContext';

const texts = 'sharedDistribution.confirmationScreen';

/** Confirms that the money has been sent. */
export function ConfirmationScreen() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const { recipients = [] } = useSharing().sent ?? {};

  const trackSuccess = useEffectEvent(() => {
    void track('sharingValidated');
    void track('shareBalanceSuccess', { share_amount: getTotal(recipients, 'EUR').value });
  });
  useEffect(() => trackSuccess(), []);
  useBlockBackButton();

  function shareAgain() {
    void track('newSharingClicked');
    navigation.dispatch(
      StackActions.replace('SharedDistributionsStack', { screen: 'WalletSelectionScreen' }),
    );
  }

  const showWallets = () =>
    navigationRef.reset({
      routes: [{ name: 'HomeConnected', params: { screen: 'BenefitsTab' } }],
    });

  return (
    <View
      flex={1}
      backgroundColor="neutralBackgroundBase"
      paddingHorizontal="200"
      style={{ paddingTop: top, paddingBottom: bottom }}
    >
      <ScrollView contentContainerStyle={styles.message}>
        <View pointerEvents="none" marginBottom="400">
          <Animation source={Assets.HIGH_FIVE} style={{ height: 80 }} />
        </View>
        <Text role="heading" aria-level={1} variant="headingLg" textAlign="center">
          {i18n.t(`${texts}.title`)}
        </Text>
        <Text variant="bodyPlumpMd" textAlign="center">
          {describeSent(i18n, recipients)}
        </Text>
        <Text variant="bodyNormalMd" color="neutralForegroundPowerful" textAlign="center">
          {i18n.t(`${texts}.content`)}
        </Text>
      </ScrollView>
      <View gap="100" paddingVertical="200">
        <Button
          testID="tivra-new-balance-share-cta"
          label={i18n.t(`${texts}.buttonLabelNewBalanceShare`)}
          onPress={shareAgain}
        />
        <Button
          testID="tivra-back-to-wallet-cta"
          variant="interactiveSecondaryMedium"
          label={i18n.t(`${texts}.buttonLabelBackToWallet`)}
          onPress={showWallets}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, justifyContent: 'center', gap: 8 },
});
