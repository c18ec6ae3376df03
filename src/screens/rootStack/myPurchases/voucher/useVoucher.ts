import { useLazyQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';

import { useLocalization } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { hasVoucherExternalLink, hasVoucherPDF, type PurchasedCard } from '@/data/purchasedCards';
import { useOpenLink } from '@/shared/hooks';
import { useCustomQuery } from '@/shared/query';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit/components/overlays';

import { DOWNLOAD_CARD_VOUCHER, GET_CARD_CODES } from './documents';
import { useCardBarcode } from './useCardBarcode';
import { getVoucherParts } from './voucherRules';

/** The voucher behind a card: a page of the shop's, or a PDF. */
export function useVoucher(card: PurchasedCard) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const [openLink] = useOpenLink();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const user = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' }).data?.authenticatedUser;
  const [askCodes, codes] = useLazyQuery(GET_CARD_CODES, { fetchPolicy: 'cache-and-network' });
  const [askVoucher, voucher] = useLazyQuery(DOWNLOAD_CARD_VOUCHER, { fetchPolicy: 'cache-first' });
  const barcode = useCardBarcode(card);
  const isBarcodeShown = getVoucherParts(card, barcode.state).first === 'barcode';
  const cardId = Number(card.id);

  async function openPage() {
    const { data, error } = await askCodes({
      variables: { beneficiaryId: user?.id ?? '', cardId },
    });
    if (error) throw error;
    const answer = data?.purchasedCard;
    const address = answer && 'codes' in answer ? answer.codes?.locationUrl : undefined;
    if (address) await openLink(address);
  }

  async function openFile(beneficiaryId: string) {
    const { data } = await askVoucher({ variables: { cardId, beneficiaryId } });
    const answer = data?.downloadCardVoucher;
    if (!answer || !('file' in answer)) throw new Error('The card has no voucher');
    navigation.navigate('PdfViewerModal', {
      source: { uri: `data:application/pdf;base64,${answer.file}`, cache: true },
      // The barcode under the viewer keeps the screen bright, and gives the light back itself.
      shouldRestoreBrightness: !isBarcodeShown,
    });
  }

  function open() {
    if (hasVoucherExternalLink(card)) return openPage();
    return hasVoucherPDF(card) && user ? openFile(user.id) : Promise.resolve();
  }

  /** Tells whether the voucher could be opened. */
  async function getSourcePDF(): Promise<boolean> {
    try {
      await open();
      return true;
    } catch {
      showBottomSnackbar(i18n.t('purchases.voucher.SnackbarMessageError'), SnackbarType.Error);
      return false;
    }
  }

  return {
    hasPDF: hasVoucherPDF(card),
    getSourcePDF,
    loadingPDF: codes.loading || voucher.loading,
  };
}
