import { useLocalization } from '@/core/localization';
import { isActivated, type PurchasedCard } from '@/data/purchasedCards';
import { formatLiteralDate, formatMoney } from '@/shared/format';
import { DisplayInputText, ProfileSection, Text, View } from '@qirv-uikit';

import { getCardAddress } from '../multiShop/cardAddress';
import { CardPhone } from '../multiShop/CardPhone';

export interface MultiShopCardDetailsProps {
  card: PurchasedCard;
  /** The card is archived. */
  consumed: boolean;
}

export function MultiShopCardDetails({ card, consumed }: MultiShopCardDetailsProps) {
  const { i18n } = useLocalization();
  const { details, shippingAddress } = card;
  const purchaseDate = formatLiteralDate(card.consumptionDate);
  const expiryDate = formatLiteralDate(card.expirationDate);
  return (
    <>
      <ProfileSection label={i18n.t('purchaseTabDetail.purchaseCardInfos')}>
        {isActivated(card) ? (
          <View gap="spacing200">
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.purchaseCardNumber')}
              inputText={details?.publicToken ?? ''}
            />
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.purchaseCardInitialAmount')}
              inputText={formatMoney(details?.initialAmount) ?? ''}
            />
          </View>
        ) : (
          <Text variant="bodyM1" color="grey600">
            {consumed
              ? i18n.t('purchaseTabDetail.purchaseCardInfoEmptyTextConsumed')
              : i18n.t('purchaseTabDetail.purchaseCardInfoEmptyText')}
          </Text>
        )}
      </ProfileSection>
      <CardPhone card={card} />
      <ProfileSection label={i18n.t('purchaseTabDetail.purchaseCardDetails')}>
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
          {shippingAddress && (
            <DisplayInputText
              labelText={i18n.t('purchaseTabDetail.shippingAddress')}
              inputText={getCardAddress(i18n, card)}
            />
          )}
        </View>
      </ProfileSection>
    </>
  );
}
