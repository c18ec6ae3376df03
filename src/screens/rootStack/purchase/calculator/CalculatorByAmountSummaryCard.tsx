import { useRef } from 'react';

import { Animation, Assets } from '@/assets';
import { stackedCoins } from '@/assets/illustrations/stackedCoins';
import { useLocalization } from '@/core/localization';
import { AlertCardContentWithIcon, BaseAlertCard } from '@qirv-uikit';
import { SideModal, type SideModalRef, Text } from '@tivra-uikit';

import { bankCard } from './bankCard';
import { getSummary, type Order } from './getSummary';
import { SummaryCardHelpModal } from './SummaryCardHelpModal';

/** The card keeps its place and, mostly, its size while the amount is typed. */
const box = { minHeight: 78, justifyContent: 'center', paddingHorizontal: 12 } as const;

const icons = { coins: stackedCoins, card: bankCard };

export interface CalculatorByAmountSummaryCardProps extends Order {
  isEmpty: boolean;
  isLoading: boolean;
}

/** What the amount means for the wallet, or why it cannot be. */
export function CalculatorByAmountSummaryCard({
  isEmpty,
  isLoading,
  ...order
}: CalculatorByAmountSummaryCardProps) {
  const { i18n } = useLocalization();
  const help = useRef<SideModalRef>(null);

  if (isLoading) {
    return (
      <BaseAlertCard variant="resume" style={box}>
        <Animation
          source={Assets.LOADING_DOTS}
          resizeMode="cover"
          style={{ width: 220, height: 24 }}
        />
      </BaseAlertCard>
    );
  }
  if (isEmpty) {
    return (
      <BaseAlertCard variant="information" alignItems="center" style={box}>
        <Text variant="bodyNormalMd">{i18n.t('calculatorByAmount.enterAmount')}</Text>
      </BaseAlertCard>
    );
  }
  const { look, icon, title, amount, description, hasHelp } = getSummary(i18n, order);
  return (
    <BaseAlertCard variant={look} style={box} role={look === 'error' ? 'alert' : undefined}>
      <AlertCardContentWithIcon
        icon={icon && icons[icon]}
        title={title}
        amount={amount}
        description={description}
      >
        {hasHelp && (
          <Text
            variant="linkMd"
            role="button"
            marginTop="100"
            onPress={() => help.current?.present()}
          >
            {i18n.t('calculatorByAmount.summaryCard.isLeveled.subDescription')}
          </Text>
        )}
      </AlertCardContentWithIcon>
      <SideModal
        ref={help}
        content={<SummaryCardHelpModal />}
        primaryLabel={i18n.t('calculatorByAmount.summaryCard.isLeveled.modal.labelCTA')}
        onPrimaryPress={() => help.current?.dismiss()}
      />
    </BaseAlertCard>
  );
}
