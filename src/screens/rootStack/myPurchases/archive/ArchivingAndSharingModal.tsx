import { StackActions, useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, type Ref } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { toCardEvent, type PurchasedCard } from '@/data/purchasedCards';
import { CardType } from '@/graphql/schema';
import { ActionsSheetTitle, CardModalAction } from '@/shared/components';
import { archiveBoxIcon, BottomModalV2, shareIcon, type BottomModalV2Ref } from '@qirv-uikit';

import { BottomModalValidation } from '../BottomModalValidation';
import { useSharingVoucher } from '../share/useSharingVoucher';
import { useArchiving } from './useArchiving';

export interface ArchivingAndSharingModalProps {
  ref: Ref<Pick<BottomModalV2Ref, 'present'>>;
  card: PurchasedCard;
  /** The card is archived. Skips the menu, since unarchiving is the only action. */
  consumed: boolean;
}

/** The open card's actions: archive and share. */
export function ArchivingAndSharingModal({ ref, card, consumed }: ArchivingAndSharingModalProps) {
  const navigation = useNavigation();
  const { i18n } = useLocalization();
  const actionsSheet = useRef<BottomModalV2Ref>(null);
  const confirmationSheet = useRef<BottomModalV2Ref>(null);
  const { switchCard, switchedIds } = useArchiving({ consumed, origin: 'Button' });
  const { sharingVoucher } = useSharingVoucher();
  useImperativeHandle(ref, () => ({
    present: () => (consumed ? confirmationSheet : actionsSheet).current?.present(),
  }));

  function openConfirmation() {
    actionsSheet.current?.close();
    confirmationSheet.current?.present();
  }

  function share() {
    void track('shareVoucherButton', { purchase_item: toCardEvent(card) });
    actionsSheet.current?.close();
    void sharingVoucher(card);
  }

  async function toggleArchived() {
    if (!(await switchCard(card)) || !navigation.isFocused()) return;
    confirmationSheet.current?.close();
    navigation.dispatch(StackActions.popTo('MyPurchases', { refetch: true }));
  }

  const title = i18n.t('sharingAndSpendingModal.quickActions');
  return (
    <>
      <BottomModalV2
        ref={actionsSheet}
        accessibilityLabel={title}
        contentContainerStyle={{ gap: 16, paddingBottom: 24 }}
      >
        <ActionsSheetTitle title={title} onClose={() => actionsSheet.current?.close()} />
        <CardModalAction
          testID="archive-button"
          svg={archiveBoxIcon}
          iconBackGroundColor="rgba(102, 102, 102, 0.10)"
          title={i18n.t('purchases.voucher.archive')}
          description={i18n.t('purchases.voucher.archiveDescription')}
          onPress={openConfirmation}
        />
        {card.type !== CardType.Paper && (
          <CardModalAction
            testID="share-button"
            svg={shareIcon}
            iconBackGroundColor="rgba(214, 93, 57, 0.10)"
            title={i18n.t('purchases.voucher.share')}
            description={i18n.t('purchases.voucher.shareDescription')}
            onPress={share}
          />
        )}
      </BottomModalV2>
      <BottomModalValidation
        ref={confirmationSheet}
        title={i18n.t(
          consumed ? 'purchaseDetail.unarchiveBottomTitle' : 'purchaseDetail.archiveBottomTitle',
        )}
        description={i18n.t(
          consumed
            ? 'purchaseDetail.unarchiveBottomDescription'
            : 'purchaseDetail.archiveBottomDescription',
        )}
        primaryLabel={i18n.t(
          consumed ? 'purchaseDetail.unarchiveLabel' : 'purchaseDetail.archiveLabel',
        )}
        primaryCallback={() => void toggleArchived()}
        loading={switchedIds.length > 0}
        secondaryLabel={i18n.t('purchaseDetail.bottomCancelLabel')}
      />
    </>
  );
}
