import { useLazyQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { hasVoucherExternalLink, type PurchasedCard } from '@/data/purchasedCards';
import { useOpenLink } from '@/shared/hooks';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { DOWNLOAD_CARD_VOUCHER, GET_CARD_CODES } from './documents';

/** The voucher behind a card: a page of the shop's, or a PDF. */
export function useVoucher(card: PurchasedCard) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const [openLink] = useOpenLink();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const user = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' }).data?.authenticatedUser;
  const [askCodes, codes] = useLazyQuery(GET_CARD_CODES, { fetchPolicy: 'cache-and-network' });
  const [askVoucher, voucher] = useLazyQuery(DOWNLOAD_CARD_VOUCHER, { fetchPolicy: 'cache-first' });
  const [hasFailed, setHasFailed] = useState(false);
  const cardId = Number(card.id);

  async function openPage() {
    const { data } = await askCodes({ variables: { beneficiaryId: user?.id ?? '', cardId } });
    const answer = data?.purchasedCard;
    const address = answer && 'codes' in answer ? answer.codes?.locationUrl : undefined;
    if (!address) throw new Error('The voucher has no page');
    await openLink(address);
  }

  async function openFile(beneficiaryId: string, shouldRestoreBrightness: boolean) {
    const { data } = await askVoucher({ variables: { cardId, beneficiaryId } });
    const answer = data?.downloadCardVoucher;
    if (!answer || !('file' in answer)) throw new Error('The card has no voucher');
    navigation.navigate('PdfViewerModal', {
      source: { uri: `data:application/pdf;base64,${answer.file}`, cache: true },
      shouldRestoreBrightness,
    });
  }

  /** Opens the voucher. A barcode that stays under it gives the phone its light back itself. */
  async function getSourcePDF({ isBarcodeShown }: { isBarcodeShown: boolean }) {
    try {
      if (hasVoucherExternalLink(card)) await openPage();
      else if (user) await openFile(user.id, !isBarcodeShown);
      setHasFailed(false);
    } catch {
      // Leaving the card ends its requests, too.
      if (!navigation.isFocused()) return;
      setHasFailed(true);
      showBottomSnackbar(i18n.t('purchases.voucher.SnackbarMessageError'), SnackbarType.Error);
    }
  }

  return { getSourcePDF, loadingPDF: codes.loading || voucher.loading, hasFailed };
}
