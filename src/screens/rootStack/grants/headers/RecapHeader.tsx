import { useLocalization } from '@/core/localization';
import { useSubventionRequestHandlerInfos } from '@/data/grants';
import { PacPerkType } from '@/graphql/schema';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

/** Money came back, or money was paid: that depends on the kind of grant. */
export function RecapHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const { type } = useSubventionRequestHandlerInfos().subventionRequestHandlerInfos ?? {};
  const title =
    type === PacPerkType.Reimbursement
      ? i18n.t('mySubventionPaymentAndRefundDetails.reimbursementHeaderTitle')
      : i18n.t('mySubventionPaymentAndRefundDetails.ticketingHeaderTitle');
  return <DefaultTivraHeader {...props} title={title} />;
}
