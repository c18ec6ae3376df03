import { parseEnd } from '@/core/dates';
import { isFullyLoaded } from '@/core/gateway';
import type { TranslationKey } from '@/i18n';

import type { Distribution } from './documents';

type Money = { value: string; currency: string };
type Names = readonly { text: string; language: string }[];

export type DistributionDetails = {
  /** Translations to choose from, or a single name. */
  name: Names | string;
  /** Fallback for a credit without a name. */
  benefitLabel?: TranslationKey;
  /** Undefined for shared amounts and credits. */
  walletType?: string | null;
  amount?: Money | null;
  remainingAmount?: Money | null;
  walletId?: number;
  creationDate?: string | null;
  isExpire: boolean;
  noLeftAmount: boolean;
  activeWallet: boolean;
  /** Undefined if a field that it depends on could not be read. */
  labelBadge?: { label: TranslationKey; variant: 'error' | 'neutral' | 'success' };
  isNotSharable: boolean;
};

/** What is read from the distribution itself. The rest depends on the date and the employer. */
type OwnDetails = Pick<
  DistributionDetails,
  | 'name'
  | 'benefitLabel'
  | 'walletType'
  | 'amount'
  | 'remainingAmount'
  | 'walletId'
  | 'creationDate'
>;

/** Credits have a benefit code instead of a wallet. */
const benefits: Partial<Record<string, Pick<OwnDetails, 'walletId' | 'benefitLabel'>>> = {
  GIFT_CHECK: { walletId: 1, benefitLabel: 'common.giftCheck' },
  CULTURE_CHECK: { walletId: 2, benefitLabel: 'common.cultureCheck' },
};

function getOwnDetails(item: Distribution): OwnDetails {
  switch (item.__typename) {
    case 'DpsAssignedCredit':
      return {
        name: item.name ?? '',
        amount: item.receivedAmount,
        remainingAmount: item.remainingAmount,
        creationDate: item.startDate,
        ...benefits[item.benefit ?? ''],
      };
    case 'SharedDistribution':
      return {
        name: '',
        amount: item.amount,
        remainingAmount: null,
        creationDate: item.creationDate,
      };
    default:
      return {
        name: item.wallet?.names ?? '',
        walletType: item.wallet?.type,
        amount: item.amount,
        remainingAmount: item.detail && item.detail.leftAmount,
        walletId: item.wallet?.id,
        creationDate: item.creationDate,
      };
  }
}

const isSharable = (item: Distribution) =>
  item.__typename === 'OrganizationDistribution' ||
  (item.__typename === 'UserDistribution' && !item.userPreview);

/** Maps every kind of distribution to what the screens show. */
export function describeDistribution(
  item: Distribution,
  { sharingEnabled, now }: { sharingEnabled: boolean; now: number },
): DistributionDetails {
  const ownDetails = getOwnDetails(item);
  const cancellationDate = 'cancellationDate' in item ? item.cancellationDate : null;
  const isCancelled = Boolean(cancellationDate);
  const isExpire = parseEnd(item.endDate) < now;
  const remaining = ownDetails.remainingAmount && Number(ownDetails.remainingAmount.value);
  const noLeftAmount = remaining === 0;
  const isLoaded = isFullyLoaded([item.endDate, cancellationDate, remaining]);
  return {
    ...ownDetails,
    isExpire,
    noLeftAmount,
    activeWallet: !isCancelled && !isExpire,
    labelBadge: isLoaded ? chooseBadge({ isCancelled, isExpire, noLeftAmount }) : undefined,
    isNotSharable: !sharingEnabled || !remaining || !isSharable(item),
  };
}

function chooseBadge(state: { isCancelled: boolean; isExpire: boolean; noLeftAmount: boolean }) {
  if (state.isCancelled) {
    return { label: 'myPaymentsScreen.CancelItemDescription', variant: 'error' } as const;
  }
  if (state.isExpire) {
    return { label: 'myPaymentsScreen.ExpiredItemDescription', variant: 'neutral' } as const;
  }
  if (state.noLeftAmount) {
    return { label: 'myPaymentsScreen.noLeftAmount', variant: 'neutral' } as const;
  }
  return { label: 'myPaymentsScreen.active', variant: 'success' } as const;
}
