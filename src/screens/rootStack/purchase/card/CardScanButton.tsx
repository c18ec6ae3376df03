import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { PhysicalCardType } from '@/shared/routes';
import { cameraIcon } from '@qirv-uikit';
import { Button } from '@tivra-uikit';

import type { PurchaseStackParams } from '../routes';

/** Opens the card scanner. `onPress` runs first, to clear what was typed. */
export function CardScanButton({ onPress }: { onPress: () => void }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation<NativeStackNavigationProp<PurchaseStackParams>>();

  function scan() {
    void track('scanCreditCard');
    onPress();
    navigation.navigate('CreditCardScanScreen', { cardType: PhysicalCardType.CreditCard });
  }

  return (
    <Button
      testID="tivra-scan-card"
      variant="interactiveSecondaryMedium"
      icon={cameraIcon}
      iconSize={20}
      label={i18n.t('creditCardScreen.scanCTA')}
      onPress={scan}
    />
  );
}
