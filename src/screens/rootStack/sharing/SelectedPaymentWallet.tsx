import { giftVoucher } from '@/assets/illustrations/giftVoucher';
import { share } from '@/assets/illustrations/share';
import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/state';
import { FieldMessage } from '@/shared/components';
import { amountBetween } from '@/shared/form';
import { formatMoney, isDateExpired } from '@/shared/format';
import { Icon, Text, View } from '@qirv-uikit';

import { DetailsTitle } from './DetailsTitle';
import type { ShareSource } from './routes';
import { getTotal } from './rules';
import { useSharing } from './SharedDistributionsStackContext';

interface SelectedPaymentWalletProps {
  source: ShareSource;
  /** Styles the title like the summary's other section titles. */
  isSummary?: boolean;
}

/** The amount that the user is sharing from, with its balance. */
export function SelectedPaymentWallet({ source, isSummary = false }: SelectedPaymentWalletProps) {
  const { i18n } = useLocalization();
  const { recipients } = useSharing();
  const { currency, value } = source.leftAmount;
  const problem = isDateExpired(source.endDate, useNow())
    ? i18n.t('myPaymentDetailScreen.expiredDescription')
    : amountBetween(0, value)(getTotal(recipients, currency).value, i18n);
  return (
    <View gap="spacing150">
      <DetailsTitle
        title={i18n.t('sharedDistribution.recipientsSelectionScreen.selectedPaymentTitle')}
        icon={isSummary ? share : undefined}
      />
      <View flexDirection="row" alignItems="center" gap="spacing150">
        <View padding="spacing50" backgroundColor="orange50" borderRadius="radii100">
          <Icon svg={giftVoucher} size={40} />
        </View>
        <Text flex={1} variant="bodyM1" weight="medium">
          {source.distributionName}
        </Text>
        <Text variant="bodyM1">{formatMoney(source.leftAmount)}</Text>
      </View>
      <FieldMessage>{problem}</FieldMessage>
    </View>
  );
}
