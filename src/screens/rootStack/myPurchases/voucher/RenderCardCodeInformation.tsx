import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { View } from '@qirv-uikit';

import { RenderCodeText } from './RenderCodeText';
import { isCode } from './voucherRules';

/** Digits that fit on the narrowest phone at the regular text size. */
const MAX_DIGITS = 25;

/** The numbers that a cashier types when the barcode cannot be read. */
export function RenderCardCodeInformation({ codes }: { codes: PurchasedCard['codes'] }) {
  const { i18n } = useLocalization();
  const { primary, secondary } = codes ?? {};
  // Limits the font scale, so that a number always fits on one line.
  const longest = Math.max(primary?.length ?? 0, secondary?.length ?? 0);
  const maxFontScale = Math.min(1.7, Math.max(1, MAX_DIGITS / longest));
  return (
    <View gap="spacing100" maxWidth="100%">
      {isCode(primary) && (
        <RenderCodeText
          maxFontScale={maxFontScale}
          codeText={i18n.t('codeBar.cardNumber', { cardNumber: primary })}
        />
      )}
      {isCode(secondary) && (
        <RenderCodeText
          maxFontScale={maxFontScale}
          codeText={i18n.t('codeBar.cardCode', { cardCode: secondary })}
        />
      )}
    </View>
  );
}
