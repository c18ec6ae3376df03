import { useLocalization } from '@/core/localization';
import type { SharedDistribution } from '@/data/distributions';
import { Divider } from '@/shared/components';
import { formatLiteralDate } from '@/shared/format';
import { calendarIcon, mailIcon, userIcon } from '@qirv-uikit';

import { DistributionDetailScreenItem } from './DistributionDetailScreenItem';

type DistributionDetailScreenOfferProps = { distribution: SharedDistribution; isActive: boolean };

/** The recipient of a shared amount. */
export function DistributionDetailScreenOffer({
  distribution: { receiver, creationDate },
  isActive,
}: DistributionDetailScreenOfferProps) {
  const { i18n } = useLocalization();
  const name = [receiver?.lastName, receiver?.firstName].filter(Boolean).join(' ');
  return (
    <>
      <DistributionDetailScreenItem
        icon={userIcon}
        title={i18n.t('myPaymentDetailScreen.recipient')}
        descriptions={name}
        disabled={!isActive}
      />
      <Divider />
      <DistributionDetailScreenItem
        icon={mailIcon}
        title={i18n.t('myPaymentDetailScreen.recipientEmail')}
        descriptions={receiver?.email ?? ''}
        disabled={!isActive}
      />
      <Divider />
      <DistributionDetailScreenItem
        icon={calendarIcon}
        title={i18n.t('myPaymentDetailScreen.sharingDate')}
        descriptions={formatLiteralDate(creationDate) ?? ''}
        disabled={!isActive}
      />
    </>
  );
}
