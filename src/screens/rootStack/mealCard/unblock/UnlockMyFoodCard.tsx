import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { lockedCard } from '@/assets/illustrations/lockedCard';
import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { BannerCTA, SideModal, Text, View, type SideModalRef } from '@tivra-uikit';

import { forgetUnblockedCard } from './unblockedCard';

interface UnlockMyFoodCardProps {
  cardId: string;
  /** The PIN is unblocked, but the card still has to be inserted into a cash machine. */
  isUnblocked: boolean;
}

/** Helps to unblock a PIN that was mistyped three times. */
export function UnlockMyFoodCard({ cardId, isUnblocked }: UnlockMyFoodCardProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const sheet = useRef<SideModalRef>(null);
  const texts = isUnblocked ? 'unblockedFoodCardBanner' : 'blockedFoodCardBanner';

  function open() {
    void track(isUnblocked ? 'seeAgainStepsUnblockFoodCard' : 'unblockFoodCard');
    sheet.current?.present();
  }

  function start() {
    void track('startUnblockFoodCard');
    navigation.navigate('UnlockFoodCardSteps', { cardId });
    sheet.current?.dismiss();
  }

  async function finish() {
    void track('confirmFinalizeUnblockFoodCard');
    await forgetUnblockedCard();
    sheet.current?.dismiss();
  }

  function cancel() {
    void track('cancelFinalizeUnblockFoodCard');
    sheet.current?.dismiss();
  }

  return (
    <>
      <BannerCTA
        variant={isUnblocked ? 'bannerCTAWarning' : 'bannerCTADanger'}
        disableShadow
        largeSVG
        svg={lockedCard}
        title={i18n.t(`${texts}.title`)}
        description={i18n.t(`${texts}.description`)}
        ctaLabel={i18n.t(`${texts}.ctaLabel`)}
        onPress={open}
      />
      <SideModal
        ref={sheet}
        content={
          <View gap="200">
            <Text role="heading" variant="titleSm">
              {i18n.t(`${texts}.sidModalTitle`)}
            </Text>
            <Text variant="bodyNormalMd">
              {/* The translation has a space after a line break. */}
              {i18n.t(`${texts}.sidModalDescription`).replace(/\n /g, '\n')}
            </Text>
          </View>
        }
        primaryLabel={i18n.t(`${texts}.sidModalCta`)}
        onPrimaryPress={isUnblocked ? () => void finish() : start}
        secondaryLabel={isUnblocked ? i18n.t('unblockedFoodCardBanner.sidModalCtaCancel') : null}
        onSecondaryPress={cancel}
      />
    </>
  );
}
