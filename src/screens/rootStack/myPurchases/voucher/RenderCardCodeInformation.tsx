import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { View } from '@qirv-uikit';

import { RenderCodeText } from './RenderCodeText';
import { isCode } from './voucherRules';

/** The numbers that a cashier types when the barcode cannot be read. */
export function RenderCardCodeInformation({ codes }: { codes: PurchasedCard['codes'] }) {
  const { i18n } = useLocalization();
  const { primary, secondary } = codes ?? {};
  return (
    <View gap="spacing100" maxWidth="100%">
      {isCode(primary) && (
        <RenderCodeText codeText={i18n.t('codeBar.cardNumber', { cardNumber: primary })} />
      )}
      {isCode(secondary) && (
        <RenderCodeText codeText={i18n.t('codeBar.cardCode', { cardCode: secondary })} />
      )}
    </View>
  );
}
