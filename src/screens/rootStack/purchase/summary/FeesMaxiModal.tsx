import type { RefObject } from 'react';

import { parcelWithCoins } from '@/assets/illustrations/parcelWithCoins';
import { useLocalization } from '@/core/localization';
import type { ShopFeeType } from '@/graphql/schema';
import type { SideModalRef } from '@tivra-uikit';

import { getFeesKind } from './feesKind';
import { SummaryModal } from './SummaryModal';

interface FeesMaxiModalProps {
  ref: RefObject<SideModalRef | null>;
  feesType?: ShopFeeType | null;
  shopName: string;
}

/** Explains why there are fees, and how to do without them. */
export function FeesMaxiModal({ ref, feesType, shopName }: FeesMaxiModalProps) {
  const { i18n } = useLocalization();
  const texts = 'summaryTransactionScreen.cardItem';
  const kind = getFeesKind(feesType);
  return (
    <SummaryModal
      ref={ref}
      title={i18n.t(`${texts}.${kind}.maxiModal.title`)}
      illustration={parcelWithCoins}
      description={
        kind === 'shippingFees'
          ? i18n.rich(`${texts}.shippingFees.maxiModal.description`)
          : i18n.rich(`${texts}.serviceFees.maxiModal.description`, { shopName })
      }
      ctaLabel={i18n.t(`${texts}.serviceFees.bottomModal.labelCTA`)}
      onPress={() => ref.current?.close()}
    />
  );
}
