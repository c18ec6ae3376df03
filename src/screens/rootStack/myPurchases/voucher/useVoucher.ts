import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useContext, useState } from 'react';

import { useLocalization } from '@/core/localization';
import { hasVoucherExternalLink, type PurchasedCard } from '@/data/purchasedCards';
import { useOpenLink } from '@/shared/hooks';
import { BottomSnackbarContext, SnackbarType } from '@qirv-uikit';

import { fetchVoucherFile, fetchVoucherUrl } from './fetchVoucher';

/** Opens a card's voucher, which is a page on the shop's site or a PDF. */
export function useVoucher(card: PurchasedCard) {
  const client = useApolloClient();
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const [openLink] = useOpenLink();
  const { showBottomSnackbar } = useContext(BottomSnackbarContext);
  const [loadingPDF, setLoadingPDF] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  async function openPage() {
    const url = await fetchVoucherUrl(client, card);
    if (navigation.isFocused()) await openLink(url);
  }

  async function openFile(shouldRestoreBrightness: boolean) {
    const file = await fetchVoucherFile(client, card);
    if (!navigation.isFocused()) return;
    navigation.navigate('PdfViewerModal', {
      source: { uri: `data:application/pdf;base64,${file}`, cache: true },
      shouldRestoreBrightness,
    });
  }

  /** If a barcode stays mounted below the PDF, it restores the screen's brightness itself. */
  async function getSourcePDF({ isBarcodeShown }: { isBarcodeShown: boolean }) {
    setLoadingPDF(true);
    try {
      if (hasVoucherExternalLink(card)) await openPage();
      else await openFile(!isBarcodeShown);
      setHasFailed(false);
    } catch {
      if (navigation.isFocused()) {
        setHasFailed(true);
        showBottomSnackbar(i18n.t('purchases.voucher.SnackbarMessageError'), SnackbarType.Error);
      }
    }
    setLoadingPDF(false);
  }

  return { getSourcePDF, loadingPDF, hasFailed };
}
