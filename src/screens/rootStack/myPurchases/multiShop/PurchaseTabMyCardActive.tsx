import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import type { PurchasedCard } from '@/data/purchasedCards';
import { ActionButtons, CardCarousel, Divider, GenericActionButton } from '@/shared/components';
import { formatMoney } from '@/shared/format';
import { PhysicalCardType } from '@/shared/routes';
import {
  eyeIcon,
  shieldIcon,
  Text,
  unlockIcon,
  useScreenSpacing,
  View,
  type BottomModalV2Ref,
} from '@qirv-uikit';

import { OppositionSheet } from './OppositionSheet';
import { ShowPinModal } from './ShowPinModal';
import { UnlockSheet } from './UnlockSheet';

/** An activated card's balance and actions. */
export function PurchaseTabMyCardActive({ card }: { card: PurchasedCard }) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const pinSheet = useRef<BottomModalV2Ref>(null);
  const unlockSheet = useRef<BottomModalV2Ref>(null);
  const oppositionSheet = useRef<BottomModalV2Ref>(null);
  return (
    <View>
      <View style={{ paddingHorizontal: margin }}>
        <Balance balance={card.balance} />
        <ActionButtons>
          <GenericActionButton
            showShadows
            testId="tivra-food-card-pin"
            icon={eyeIcon}
            title={i18n.t('purchaseTabMyCard.showPIN')}
            onPress={() => pinSheet.current?.present()}
          />
          <GenericActionButton
            showShadows
            testId="tivra-food-card-lock-unlock"
            icon={unlockIcon}
            title={i18n.t('purchaseTabMyCard.unlockCard')}
            onPress={() => unlockSheet.current?.present()}
          />
          <GenericActionButton
            showShadows
            testId="tivra-food-card-oppose"
            icon={shieldIcon}
            title={i18n.t('purchaseTabMyCard.cancelCard')}
            onPress={() => oppositionSheet.current?.present()}
          />
        </ActionButtons>
        <Divider marginVertical="spacing400" />
        <Text role="heading" variant="headingS" weight="bold" marginBottom="spacing100">
          {i18n.t('purchaseTabMyCard.descriptionTitle')}
        </Text>
      </View>
      <CardCarousel type={PhysicalCardType.Multi} />
      <ShowPinModal ref={pinSheet} card={card} onClose={() => pinSheet.current?.close()} />
      <UnlockSheet ref={unlockSheet} card={card} />
      <OppositionSheet ref={oppositionSheet} card={card} />
    </View>
  );
}

function Balance({ balance }: Pick<PurchasedCard, 'balance'>) {
  const { i18n } = useLocalization();
  const current = formatMoney(balance?.currentBalanceAmount);
  const pending = formatMoney(balance?.authorizationsAmount);
  const future = formatMoney(balance?.authorizedBalanceAmount);
  return (
    <View gap="spacing50" marginBottom="spacing300">
      {current && (
        <>
          <Text variant="captionM1" color="grey600" textTransform="uppercase">
            {i18n.t('purchaseTabMyCard.soldTitle')}
          </Text>
          <Text variant="headingXXL">{current}</Text>
        </>
      )}
      {pending && (
        <Text variant="bodyM1">{i18n.t('multiActivityModal.upcoming', { amount: pending })}</Text>
      )}
      {future && (
        <Text variant="bodyM1">
          {i18n.t('multiActivityModal.upcomingSold', { amount: future })}
        </Text>
      )}
    </View>
  );
}
