import { useLocalization } from '@/core/localization';
import { canUseInWeb, hasVoucherPDF, type PurchasedCard } from '@/data/purchasedCards';
import { useCharacteristics } from '@/shared/components';
import { formatLiteralDate, formatMoney, isPositive } from '@/shared/format';
import { DisplayInputText, ProfileSection, View } from '@qirv-uikit';

import { CodeBarFrame } from '../voucher/CodeBarFrame';
import { RenderCardCodeInformation } from '../voucher/RenderCardCodeInformation';
import { hasCodes } from '../voucher/voucherRules';

export function ShopCardDetails({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { getShopCondition } = useCharacteristics(card.shop?.conditions);
  const { price, usages, consumptionDate, expirationDate } = card;
  const upsellAmount = usages?.upsellAmount;
  const purchaseDate = formatLiteralDate(consumptionDate);
  const expiryDate = formatLiteralDate(expirationDate);
  const formattedPrice = formatMoney(price);
  const formattedUpsell = isPositive(upsellAmount) && formatMoney(upsellAmount);
  const payments = [
    formattedPrice && i18n.t('purchaseTabDetail.amountSoldLabel', { amount: formattedPrice }),
    formattedUpsell && i18n.t('purchaseTabDetail.amountUpsellLabel', { amount: formattedUpsell }),
  ];

  // Other cards show their codes in the in-shop or the web tab.
  const hasCodesOnlyHere = !canUseInWeb(card) && !hasVoucherPDF(card) && hasCodes(card);

  return (
    <>
      {hasCodesOnlyHere && (
        <CodeBarFrame>
          <RenderCardCodeInformation codes={card.codes} />
        </CodeBarFrame>
      )}
      <ProfileSection label={i18n.t('purchaseTabDetail.purchaseInfoTitle')}>
        <View gap="spacing200">
          {purchaseDate && (
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.purchaseDateLabel')}
              inputText={purchaseDate}
            />
          )}
          {expiryDate && (
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.expirationDateLabel')}
              inputText={expiryDate}
            />
          )}
          {formattedPrice && upsellAmount && (
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.amountPaidLabel')}
              inputText={payments.filter(Boolean).join('\n')}
            />
          )}
        </View>
      </ProfileSection>
      {getShopCondition && (
        <ProfileSection label={i18n.t('purchaseTabDetail.purchaseConditionsTitle')}>
          <View gap="spacing300">{getShopCondition}</View>
        </ProfileSection>
      )}
    </>
  );
}
