import { useRef } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { GIFT_CONFIGURATION, usePurchaseInfos } from '@/data/purchase';
import { isPositive, type Money } from '@/shared/format';
import { type SideModalRef, View } from '@tivra-uikit';

import { FeesBottomModal } from './FeesBottomModal';
import { getFeesKind } from './feesKind';
import { FeesMaxiModal } from './FeesMaxiModal';
import { PaymentDetailsItem } from './PaymentDetailsItem';
import { getPaymentLines, zeroIn, type PaymentLine } from './paymentLines';
import { RemainingBalanceAfterOrder } from './RemainingBalanceAfterOrder';

const texts = 'summaryTransactionScreen.summaryPaymentDetails';
const reductions: PaymentLine['type'][] = ['discount', 'grant', 'balance'];

interface SummaryPaymentDetailsProps {
  remainingAmount?: Money;
  grantAmount: Money;
  discountAmount: Money;
}

/** The order's bill, line by line. */
export function SummaryPaymentDetails({ remainingAmount, ...amounts }: SummaryPaymentDetailsProps) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { purchaseInfos } = usePurchaseInfos();
  const feesSheet = useRef<SideModalRef>(null);
  const freeFeesSheet = useRef<SideModalRef>(null);
  // Prefetch: the next step needs the public key for bank cards.
  useCustomQuery(GIFT_CONFIGURATION, { fetchPolicy: 'cache-and-network' });

  const { proposal, shop } = purchaseInfos;
  const fee = proposal?.shopFee;
  const lines = getPaymentLines(purchaseInfos, { remainingAmount, ...amounts });
  const isBalanceUsed = lines.some(({ type }) => type === 'balance');
  const isMoneyLeft = isPositive(remainingAmount, false) && remainingAmount;

  function getLabel(line: PaymentLine): string {
    switch (line.type) {
      case 'label': {
        const label = translate(line.titles)?.text ?? '';
        return i18n.t(`${texts}.labelQuantity`, { label, value: line.quantity });
      }
      case 'total':
        return i18n.t(`${texts}.totalValue`);
      case 'fees': {
        const kind = getFeesKind(fee?.type);
        const title = i18n.t(`summaryTransactionScreen.cardItem.${kind}.title`);
        const modes = 'summaryTransactionScreen.cardItem.shippingFees.shippingMode';
        const mode = kind === 'shippingFees' && i18n.find(modes, fee?.shippingMode ?? '');
        return mode ? `${title} ${mode}` : title;
      }
      case 'discount':
        return i18n.t(`${texts}.discountValue`, { amount: line.percent });
      case 'grant':
        return i18n.t(`${texts}.grantAmount`);
      case 'balance':
        return i18n.t(`${texts}.balanceUsed`);
    }
  }

  return (
    <View gap="200">
      {lines.map((line, index) => (
        <PaymentDetailsItem
          key={index}
          label={getLabel(line)}
          amount={line.amount}
          minusDisplay={reductions.includes(line.type)}
          {...(line.type === 'fees' && {
            fees: true,
            freeFees: line.isFree,
            feesPressable: () => feesSheet.current?.present(),
            freeFeesPressable: () => freeFeesSheet.current?.present(),
          })}
        />
      ))}
      {isBalanceUsed && (
        <RemainingBalanceAfterOrder
          label={i18n.t(`${texts}.balanceAfterPurchaseLabel`)}
          remainingAmount={isMoneyLeft || zeroIn(proposal)}
        />
      )}
      <FeesMaxiModal ref={feesSheet} feesType={fee?.type} shopName={shop?.name ?? ''} />
      <FeesBottomModal ref={freeFeesSheet} feesType={fee?.type} />
    </View>
  );
}
