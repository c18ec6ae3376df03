import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { BaseAlertCard } from '@qirv-uikit';
import { SideModal, type SideModalRef, Text } from '@tivra-uikit';

import { getSummary, type Order } from './getSummary';
import { StatusCard, statusCardBox } from './StatusCard';
import { SummaryCardHelpModal } from './SummaryCardHelpModal';

export interface CalculatorByAmountSummaryCardProps extends Order {
  isEmpty: boolean;
  isLoading: boolean;
}

/** The remaining balance, the amount due by card, or the reason for a refusal. */
export function CalculatorByAmountSummaryCard({
  isEmpty,
  isLoading,
  ...order
}: CalculatorByAmountSummaryCardProps) {
  const { i18n } = useLocalization();
  const help = useRef<SideModalRef>(null);

  if (isEmpty && !isLoading) {
    return (
      <BaseAlertCard variant="information" alignItems="center" style={statusCardBox}>
        <Text variant="bodyNormalMd">{i18n.t('calculatorByAmount.enterAmount')}</Text>
      </BaseAlertCard>
    );
  }
  const summary = isLoading ? undefined : getSummary(i18n, order);
  return (
    <>
      <StatusCard
        summary={summary}
        action={
          summary?.hasExplanation
            ? {
                label: i18n.t('calculatorByAmount.summaryCard.isLeveled.subDescription'),
                onPress: () => help.current?.present(),
              }
            : undefined
        }
      />
      <SideModal
        ref={help}
        content={<SummaryCardHelpModal />}
        primaryLabel={i18n.t('calculatorByAmount.summaryCard.isLeveled.modal.labelCTA')}
        onPrimaryPress={() => help.current?.dismiss()}
      />
    </>
  );
}
