import { useRoute, type RouteProp } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { useCurrentEndowment, walletBalance } from '@/data/wallets';
import { formatMoney } from '@/shared/format';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

import type { PurchaseStackParams } from '../routes';

/** Shows the balance under the title, but only for wallets that employers fund. */
export function QuantityHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const { endowment } = useRoute<RouteProp<PurchaseStackParams, 'CalculatorByQuantity'>>().params;
  const value = formatMoney(walletBalance(useCurrentEndowment(endowment)));
  return (
    <DefaultTivraHeader
      {...props}
      subTitle={value && i18n.t('calculatorByQuantity.myBalance', { value })}
    />
  );
}
