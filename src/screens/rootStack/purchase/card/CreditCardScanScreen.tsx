import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';

import { setPurchaseInfos } from '@/data/purchase';
import { CardScanScreen, findExpiryDate, getExpiryMonthAndYear } from '@/shared/cardScan';

import type { PurchaseStackParams } from '../routes';

/** Scans a card for the form. The number is handed over in memory, never in route params. */
export function CreditCardScanScreen() {
  const { params } = useRoute<RouteProp<PurchaseStackParams, 'CreditCardScanScreen'>>();
  const { goBack } = useNavigation();

  function fillIn(pan: string, lines: readonly string[]) {
    const { expiryMonth, expiryYear } = getExpiryMonthAndYear(findExpiryDate(lines));
    const expirationDate = expiryMonth && expiryYear ? `${expiryMonth}/${expiryYear}` : '';
    setPurchaseInfos({ scannedCard: { pan, expirationDate } });
    goBack();
  }

  return <CardScanScreen cardType={params.cardType} onFound={fillIn} onManual={goBack} />;
}
