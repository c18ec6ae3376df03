import { useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { formatMoney } from '@/shared/format';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

import type { PurchaseStackParams } from '../routes';

const noMoney = { value: '0', currency: 'EUR' };

/** Says beneath the title what the wallet holds, if employers put money into it. */
export function QuantityHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const { endowment } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>().params;
  const value = formatMoney(endowment.remainingAmount ?? noMoney) ?? '';
  return (
    <DefaultTivraHeader
      {...props}
      subTitle={
        endowment.wallet.distributionAvailable
          ? i18n.t('calculatorByQuantity.myBalance', { value })
          : undefined
      }
    />
  );
}
